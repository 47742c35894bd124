namespace Mewbay.Game;

/// <summary>Something that one knows of a fish from a level on. Whoever reads it first gets crystals for it.</summary>
public sealed record FishNote(Data_Fishes Fish, int Level, int Crystals, Pieces Taken)
{
    public bool Reached => Fish.Level >= Level;
    public bool Read => Taken() == 1;
    public bool Waits => Reached && !Read;

    /// <summary>The crystals are underway in the same tick, so that no save knows only one of the two.</summary>
    public void Open()
    {
        Taken() = 1;
        Json_Fishing_Fishes.instance.Save();
        UIManager.Open<UI_Popup_Present>().Show_GetItems(new Sum(Money.Crystal, Crystals));
    }
}
