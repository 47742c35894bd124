/*
 * Describes the suits and tubes of the waterpark in two tables that share one row class, which
 * holds the price, the honor needed and the saved state. The two sealed row types add only their
 * prefix, so a change to the shared class affects both.
 */
namespace Mewbay.Game;

/// <summary>Something to wear in the waterpark. A suit and a tube with the same index belong to the same guest.</summary>
public abstract class Data_Waterpark_Clothes : Row
{
    public int Money_Kind,
        Need_Honor,
        Add_Honor,
        Buy;

    [Saved]
    public int Open,
        Get,
        Notice;
    public string Name = "",
        Content = "",
        Field_01 = "",
        Field_02 = "",
        Field_03 = "",
        Field_04 = "";

    /// <summary>
    /// Money_Kind 1 means shells; any other number means apples.
    /// </summary>
    public Price Price => new(Money_Kind == 1 ? Money.Shell : Money.Apple, Buy);

    /// <summary>
    /// Worked out from the honor owned at this moment, unlike the saved Open; having exactly
    /// Need_Honor is enough.
    /// </summary>
    public bool Reached => Money.Honor.Owned >= Need_Honor;
}

[Prefix("Waterpark_Suit_")]
public sealed class Data_Waterpark_Suit : Data_Waterpark_Clothes;

public sealed class Json_Waterpark_Suit()
    : Table<Json_Waterpark_Suit, Data_Waterpark_Suit>(28, "Waterpark_Suit", Merge.ByIndex, "Cloud_Waterpark_Suit");

[Prefix("Waterpark_Tube_")]
public sealed class Data_Waterpark_Tube : Data_Waterpark_Clothes;

public sealed class Json_Waterpark_Tube()
    : Table<Json_Waterpark_Tube, Data_Waterpark_Tube>(29, "Waterpark_Tube", Merge.ByIndex, "Cloud_Waterpark_Tube");
