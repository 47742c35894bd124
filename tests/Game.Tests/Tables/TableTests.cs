using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public sealed class TableTests
{
    const string SuitFile = "Save/JsonData_28_Waterpark_Suit.json",
        StandFile = "Save/JsonData_11_Staff_Massage_Inven.json";

    readonly MemoryFiles files = new();
    readonly StrictLog log = new();
    readonly Shelf shelf = new();
    readonly World world;

    public TableTests()
    {
        shelf["28_Waterpark_Suit"] = Suits((3, 0, 0), (1, 0, 0), (2, 1, 1));
        world = new World(
            new Platform
            {
                Files = files,
                Log = log,
                Resources = shelf,
            }
        );
        world.Scenes.Keep(new JsonManager());
    }

    static string Suits(params (int index, int open, int get)[] rows) =>
        "["
        + string.Join(
            ',',
            rows.Select(r =>
                $$"""
                    {"index":{{r.index}},"Waterpark_Suit_Money_Kind":"1","Waterpark_Suit_Need_Honor":0,"Waterpark_Suit_Add_Honor":2,"Waterpark_Suit_Buy":{{r.index}}00,
                    "Waterpark_Suit_Open":{{r.open}},"Waterpark_Suit_Get":{{r.get}},"Waterpark_Suit_Notice":0,"Waterpark_Suit_Name":"n","Waterpark_Suit_Content":"c",
                    "Waterpark_Suit_Field_01":"","Waterpark_Suit_Field_02":"","Waterpark_Suit_Field_03":"","Waterpark_Suit_Field_04":""}
                    """
            )
        )
        + "]";

    [Fact]
    public void A_fresh_table_is_the_design_and_is_saved_sealed_with_the_players_columns_only()
    {
        Json_Waterpark_Suit.instance.CheckData();
        Assert.Equal([3, 1, 2], Json_Waterpark_Suit.instance.Rows.Select(r => r.index));
        Assert.Equal(100, Json_Waterpark_Suit.instance.Rows[1].Buy);
        world.Tick();
        Assert.DoesNotContain("Waterpark", files.All[SuitFile]);
        Assert.Equal(
            """[{"index":3,"Waterpark_Suit_Open":0,"Waterpark_Suit_Get":0,"Waterpark_Suit_Notice":0},{"index":1,"Waterpark_Suit_Open":0,"Waterpark_Suit_Get":0,"Waterpark_Suit_Notice":0},{"index":2,"Waterpark_Suit_Open":1,"Waterpark_Suit_Get":1,"Waterpark_Suit_Notice":0}]""",
            Json_Waterpark_Suit.instance.Set_CloudData()
        );
    }
}
