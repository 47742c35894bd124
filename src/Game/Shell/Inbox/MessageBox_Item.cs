/*
 * Builds one tappable row of the inbox from a stored message and opens the window that belongs to
 * it. The message's `index` decides both the picture with its text and, in `Open`, the window, so
 * a new kind needs a case in each switch. A tap only calls back with the row itself;
 * `UI_Popup_MessageBox` then calls `Open` and removes the message.
 */
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A message in the inbox: a face or a sign, and what it is about.</summary>
public sealed class MessageBox_Item : Button
{
    public readonly Data_MessageBox Data_Message;

    public MessageBox_Item(Data_MessageBox message, Action<MessageBox_Item> tapped)
    {
        Data_Message = message;
        Size = new(716, 156);
        Tap = () => tapped(this);
        Add(new Skin("card") { Grow = new(1) });
        var (icon, text) = message switch
        {
            { index: Data_MessageBox.Guest } => ("head/" + Guest.Look, Guest.IsSpecial ? "Popup_Message_Box_04" : "Popup_Message_Box_01"),
            { index: Data_MessageBox.Report } => ("icon/camera", "Popup_Message_Box_02"),
            _ => (Staff.Head(), "Popup_Message_Box_03"),
        };
        Add(new Skin("stage-cool", 116, 116)).At(84, 78);
        Add(new Sprite(icon, 108)).At(84, 76);
        Add(new Words(Type.Heading.Left().At(34), text) { Size = new(470, 110) }).At(400, 78);
        Add(new Sprite("icon/right", 48)).At(672, 78);
    }

    Data_Guest Guest => Json_Guest.instance.GetData_Guest(Data_Message.MessageBox_Id);

    /// <summary>
    /// Any index but RestHair is looked up among the massage staff, as both switches send whatever
    /// is neither guest nor report here.
    /// </summary>
    Data_Staff Staff =>
        Data_Message.index == Data_MessageBox.RestHair
            ? Json_Staff_Hair.instance.GetData_Staff_Id(Data_Message.MessageBox_Id)
            : Json_Staff_Massage.instance.GetData_Staff_Id(Data_Message.MessageBox_Id);

    /// <summary>Shows what was put off.</summary>
    public void Open()
    {
        switch (Data_Message.index)
        {
            case Data_MessageBox.Guest:
                UIManager.Open<UI_DictionaryInfo>().Show_Info(Guest);
                break;
            case Data_MessageBox.Report:
                // For a report the id indexes `Rows` directly, while guests and staff are found
                // through a lookup method.
                UIManager.Open<UI_Report_Result>().Open_Report_Result(Json_Report.instance.Rows[Data_Message.MessageBox_Id]);
                break;
            default:
                UIManager.Open<UI_Popup_AD_Rest_OneStaff>().SetData(Staff);
                break;
        }
    }
}
