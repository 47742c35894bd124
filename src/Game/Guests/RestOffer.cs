using Mewbay.Engine;

namespace Mewbay.Game;

/// After a service: whoever is half tired and finds no free cushion may, one time in ten, be woken up by an ad.
static class RestOffer
{
    public static void After(Data_Staff_Massage staff)
    {
        if (
            staff.tired < staff.hp * .5
            || RestManager.instance.GetAble_Cushion() >= 0
            || Json_Rest_Cushion.instance.Check_GuideRest() == 0
            || World.Current.Chance.Range(0, 100) > 9
        )
            return;
        if (GameManager.instance is { isTutorial: true } or { isStory: true })
            Json_MessageBox.instance.Input_MessageBox(Data_MessageBox.RestMassage, 0, staff.index);
        else
            UIManager.Open<UI_Popup_AD_Rest_OneStaff>().SetData(staff);
    }
}
