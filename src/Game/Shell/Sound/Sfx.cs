/*
 * Names the sound effects and plays them: a member's value, counted from 0 in the order below,
 * becomes the two-digit file name in SoundManager, which plays nothing while effects are switched
 * off. The Play that takes a room passes the sound on only while that room is on screen.
 */
namespace Mewbay.Game;

/// <summary>The sound effects by their numbers, as their files are called.</summary>
public enum Sfx
{
    /// <summary>
    /// Number 0, played as effects/00. TitleSoundManager names that file directly, so this one has
    /// to stay first.
    /// </summary>
    Touch,
    Service_Start,
    Service_Speed,
    Staff_Rest,
    Facility_Buy,
    Get_Apple,
    Employee_Staff,
    PC_Open,
    Cleaning,
    Screenmove,
    Get_Report,
    End_Report,
    Minigame_Ufo_Move,
    Minigame_Ufo_Countdown,
    Special_Swatter,
    Special_Hotdog,
    Get_Massageskill,
    Open_Massageskill,
    Hair_Perm_Start,
    Hair_Perm_Speed,
    Hair_Shampoo_Start,
    Hair_Shampoo_Speed,
    Hair_Craft_Wig,
    Waterpark_Palmtree_01,
    Waterpark_Palmtree_02,
    Waterpark_Parasol_01,
    Waterpark_Parasol_02,
    Waterpark_Pool_01,
    Special_Visit,
    Speech_Box,
    Object_Train,
    Object_Pond,
    Get_Dictionary,
    Prepare_Guest,
    Rest_Speechbox,
    Waterpark_Wave,
    Waterpark_Fountain,
    Halloween_Dice,
    Halloween_Char_Move,
    UI_Close,
    Event_Roulette,
    Event_Chrismas_Success,
    Event_Chrismas_Fail,
    Gacha_Result_Pop,
    Gacha_Coconut_Drop,
    Gacha_Coconut_Open,
    Gacha_Coconut_Shake,
    Anniversary_Card_Flip,
    Anniversary_Card_Success,
    Anniversary_Card_Fail,
    Anniversary_Attend_Stamp,
    Summerfesta_Pop,
    Fishing_Hit,
    Fishing_Reel_Soft,
    Fishing_Reel_Hard,
    Fishing_Casting,
    Fishing_Airplane,
    Fishing_Tablet_Open,
    Fishing_Boat_Start,
    Halloween_2022_Minigame_Shuffle,
    Halloween_2022_Minigame_Ghost,
    Halloween_2022_Bingo_Linecomplete,
    Firework_Rise,
    /// <summary>
    /// Number 63. Something new goes after it, since a name put in between would shift the later
    /// ones to other files.
    /// </summary>
    Firework_Burst,
}

public static class SfxExtensions
{
    /// <summary>`pitch` raises the sound, for things that follow each other quickly.</summary>
    public static void Play(this Sfx sound, float pitch = 0) => SoundManager.instance.SFX_Sound(sound, pitch);

    /// <summary>Only for those who are there: what happens in the room.</summary>
    public static void Play(this Sfx sound, Room room, float pitch = 0)
    {
        // Here changes before the camera starts to glide, so in a swipe the new room is heard at
        // once.
        if (ScreenControl.instance.Here == room)
            sound.Play(pitch);
    }
}
