namespace Mewbay.Game;

/// A line of a story that a special guest tells, and whether it was heard.
public sealed class Data_Special_Story : Row
{
    public int Story_Type;
    public string Story_Character_Name = "",
        Story_Content = "";
    public int Story_Image,
        Story_Image_Position,
        Story_CharID = -1;

    [Saved]
    public int Story_Get;
}

/// The stories. Each has a hundred indexes; the first line's index is the name by which it is opened.
public sealed class Json_Special_Story() : Table<Json_Special_Story, Data_Special_Story>(22, "Special_Story", Merge.ByIndex, "Cloud_Special_Story")
{
    public List<Data_Special_Story> List_Special_Humanbird_Story => Band(1000);
    public List<Data_Special_Story> List_Special_Humanbird_Loop => Band(1100);
    public List<Data_Special_Story> List_Special_Emperornyang_Story => Band(2000);
    public List<Data_Special_Story> List_Special_Hotdog_Story => Band(3000);
    public List<Data_Special_Story> List_Special_Giraffe_Story => Band(4000);
    public List<Data_Special_Story> List_Special_SpaceRabbit_Story => Band(5000);
    public List<Data_Special_Story> List_Special_SpaceRabbit_Start => Band(5100);
    public List<Data_Special_Story> List_Special_SpaceRabbit_Replay => Band(5200);
    public List<Data_Special_Story> List_Special_SpaceRabbit_Lose => Band(5300);
    public List<Data_Special_Story> List_Special_SpaceRabbit_Win => Band(5400);
    public List<Data_Special_Story> List_Special_Polibear_Story => Band(6000);
    public List<Data_Special_Story> List_Special_Polibear_Loop => Band(6100);
    public List<Data_Special_Story> List_Special_Cricket_Story => Band(7000);
    public List<Data_Special_Story> List_Special_Albatross_Story => Band(8000);
    public List<Data_Special_Story> List_Special_Albatross_Start => Band(8100);
    public List<Data_Special_Story> List_Special_Albatross_Success => Band(8200);
    public List<Data_Special_Story> List_Special_Albatross_Retry => Band(8300);
    public List<Data_Special_Story> List_Special_Albatross_Failed => Band(8400);
    public List<Data_Special_Story> List_Special_Pumpkin_Story => Band(9000);
    public List<Data_Special_Story> List_Special_Pumpkin_Start => Band(9100);
    public List<Data_Special_Story> List_Special_Pumpkin_Success => Band(9200);
    public List<Data_Special_Story> List_Special_Pumpkin_Retry => Band(9300);
    public List<Data_Special_Story> List_Special_Pumpkin_Failed => Band(9400);
    public List<Data_Special_Story> List_Special_Rudolf => Band(9500);
    public List<Data_Special_Story> List_Special_Crow_Story => Band(9600);
    public List<Data_Special_Story> List_Special_1stAnniversary => Band(9700);
    public List<Data_Special_Story> List_Special_Muffler_Story => Band(10000);
    public List<Data_Special_Story> List_Special_Muffler_Loop => Band(10100);
    public List<Data_Special_Story> List_Special_Duke_Story => Band(10200);
    public List<Data_Special_Story> List_Special_Duke_Start => Band(10300);
    public List<Data_Special_Story> List_Special_Duke_Success => Band(10400);
    public List<Data_Special_Story> List_Special_Duke_Retry => Band(10500);
    public List<Data_Special_Story> List_Special_Duke_Failed => Band(10600);
}
