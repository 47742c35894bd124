using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// What somebody says half asleep. Whoever listens is thanked.
[Popup("UI-Popup_Rest_SpeechBox")]
public sealed class UI_Popup_Rest_SpeechBox : Popup
{
    readonly Node picture = new Skin("stage-lilac", 620, 320);
    readonly Words name = Heading(""),
        words = Say("");

    protected override Node Layout() => Panel("Popup_RestTalk_Title", 860, picture, name, words, Button("Button_Ok", Leave));

    public void Show_Speech(Data_Rest_Cushion cushion)
    {
        var look = cushion.Staff!.Book();
        picture.Add(new Sprite(cushion.Staff!.Head(), 270));
        name.Set(look.Name);
        words.Set(World.Chance.Pick([look.Rest_00, look.Rest_01, look.Rest_02]));
        Json_Achievement_Quest.instance.Count_Achievement(9, 1);
        Json_Daily_Quest.instance.Count_DailyQuest(6, 1);
        // Whichever way the box closes.
        Closed += _ => cushion.Drop_Honor();
    }
}
