/*
 * Fills the inbox through Input_MessageBox and works through it on the tablet as a player would.
 * Opening a message leads to the screen for its kind and uses it up; when none is left, the tablet
 * closes and its button leaves the HUD. The second test opens another Resort on the same files to
 * see that messages are saved.
 */
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class InboxTests
{
    readonly Resort resort = new Resort().Open();

    static Json_MessageBox Inbox => Json_MessageBox.instance;

    T? Visible<T>()
        where T : class => resort.World.Screens.Visible.OfType<T>().SingleOrDefault();

    /// <summary>
    /// Takes the place of a message on the tablet, counted from zero. The waits before and after
    /// let screens come and go.
    /// </summary>
    void Tap(int message)
    {
        resort.World.Play(.5);
        resort.World.Input.Tap(Visible<UI_Popup_MessageBox>()!.Below<MessageBox_Item>().ElementAt(message).Middle);
        resort.World.Play(.5);
    }

    [Fact]
    public void Each_message_opens_what_it_tells_of_and_the_last_one_closes_the_tablet()
    {
        var masseur = Json_Staff_Massage.instance.Rows[0];
        (masseur.get, masseur.type, masseur.tired) = (1, 3, 12);
        Inbox.Input_MessageBox(Data_MessageBox.Guest, 0, 1004);
        Inbox.Input_MessageBox(Data_MessageBox.Report, 0, (int)Report.NewHead);
        Inbox.Input_MessageBox(Data_MessageBox.RestMassage, 0, masseur.index);
        // The same rest message a second time adds no row, so four calls leave three.
        Inbox.Input_MessageBox(Data_MessageBox.RestMassage, 0, masseur.index);
        Assert.Equal(3, Inbox.Rows.Count);
        resort.World.Play(1);
        resort.World.Input.Tap(UIManager.instance.Btn_MessageBox.Middle);
        resort.World.Play(3);

        Tap(1);
        Visible<UI_Report_Result>()!.Hide();
        // Places don't move up when a message has been used: the rest message is still at 2 after
        // the one at 1 was opened.
        Tap(2);
        Visible<UI_Popup_AD_Rest_OneStaff>()!.Below<SoapButton>().Single().Tap!();
        resort.World.Play(1);
        Assert.Equal((0, null), (masseur.tired, Visible<UI_Popup_AD_Rest_OneStaff>()));
        Visible<UI_Popup_AD_Rest_Complete>()!.Hide();
        // One message is left, so the tablet has to stay; the next tap uses that up and closes it.
        Assert.NotNull(Visible<UI_Popup_MessageBox>());
        Tap(0);
        Assert.NotNull(Visible<UI_DictionaryInfo>());
        Assert.Null(Visible<UI_Popup_MessageBox>());
        resort.World.Play(1);
        Assert.Equal((0, false), (Inbox.Rows.Count, UIManager.instance.Btn_MessageBox.On));
    }

    [Fact]
    public void Messages_outlast_a_restart()
    {
        Inbox.Input_MessageBox(Data_MessageBox.Report, 0, (int)Report.NewHead);
        resort.World.Play(1);
        // The first resort is never closed, so the message must have been written during the
        // second it played.
        new Resort(resort.Files).Open().World.Play(1);
        // 16 is the number of Report.NewHead, which was put in above.
        Assert.Equal(16, Assert.Single(Inbox.Rows).MessageBox_Id);
        Assert.True(UIManager.instance.Btn_MessageBox.On);
    }
}
