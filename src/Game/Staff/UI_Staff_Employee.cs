/*
 * Offers a card for each kind of staff, and a gift of catnip. A click on a card goes to Employ,
 * which refuses a locked kind, a price out of reach or a failed hiring, in that order, and
 * otherwise charges the price and opens the candidate's result. UserData_Free_Employee decides
 * about the gift: zero shows the button, anything else the line that it is taken. Check_FreeCatnip
 * draws this at layout and again after the taking.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>The desk in the rest area: who is wanted, and the catnip of the day.</summary>
[Popup("UI-Popup_Employee_Staff_Select")]
public sealed class UI_Staff_Employee : Popup, IDeals
{
    const int FreeCatnip = 30;
    readonly Sprite catnip = Icon("catnip", 84);
    readonly Node gift = new() { Size = new(300, 76) };

    public Money? DealsIn => Money.Catnip;

    static Data_User User => Json_UserData.instance.UserData;

    protected override Node Layout()
    {
        ADManager.Show_Banner();
        var daily = Row(catnip, new Words(Type.Name.Left(), "Popup_Employ_Daily") { Size = new(330, 80) }, gift);
        Check_FreeCatnip();
        return Panel("Popup_Employ_Title", 940, Say("Popup_Employ_Message"), Row(StaffKind.All.Select(Wanted)), Inset(828, daily));
    }

    Stack Wanted(StaffKind kind)
    {
        // A locked kind has a button too: its click reaches Employ, which tells why. An open one
        // counts as ready while the kind has a free place.
        var button = kind.Open
            ? Buy(EmployeeManager.PriceOf(kind), () => Employ(kind), 320, ready: () => kind.FreePlace() != null)
            : PlainButton(Texts.Icon("icon/lock"), () => Employ(kind), Tone.Quiet, 320);
        var stage = new Skin(kind.Open ? "stage-warm" : "stage-off", 352, 280) { Clips = true, Kids = [new Applicants(kind)] };
        if (!kind.Open)
            stage.Add(Icon("lock", 110));
        return Framed(kind.Open ? "card" : "card-off", 404, new(22, 22, 22, 30), stage, Heading("Popup_Employ_" + kind.Name), button);
    }

    void Employ(StaffKind kind)
    {
        Click();
        var price = EmployeeManager.PriceOf(kind);
        if (!kind.Open)
            Tell("Popup_Hairshop_Message_01");
        else if (!price.Affordable)
            UIManager.instance.UI_NotEnough(price);
        else if (!EmployeeManager.instance.Employ(kind))
            Tell("Popup_Employ_Message_00");
        else
        {
            // Paid after Employ has agreed, so a refused hiring costs nothing.
            price.Pay();
            ItemManager.instance.Advance = price;
            UIManager.Open<UI_Staff_Employee_Result>();
            Hide();
        }
    }

    void Check_FreeCatnip()
    {
        bool taken = User.UserData_Free_Employee != 0;
        gift.Clear();
        if (taken)
        {
            gift.Add(new Words(Type.Body, "Popup_Employ_Taken") { Grow = new(1) });
            // The swelling started below loops without end, so it has to be stopped here.
            catnip.StopTweens();
            return;
        }
        gift.Add(Button("Popup_Employ_Take", Get_FreeCatnip, Tone.Buy));
        catnip.ScaleTo(1.14f, .5f, Ease.InOutSine).Loop(-1, back: true);
    }

    void Get_FreeCatnip()
    {
        if (User.UserData_Free_Employee != 0)
            return;
        Click();
        // The amount goes in whole, once; the five sends name just the place they start from.
        var delivery = ItemManager.instance.Deliver(Money.Catnip, FreeCatnip);
        for (int i = 0; i < 5; i++)
            delivery.Send(catnip.Middle);
        User.UserData_Free_Employee = 1;
        Json_UserData.instance.Save();
        Check_FreeCatnip();
    }

    /// <summary>Faces that pass by: it could be any of them.</summary>
    sealed class Applicants : Node
    {
        readonly StaffKind kind;
        readonly Sprite face = new("", 250);
        int look;

        public Applicants(StaffKind kind)
        {
            this.kind = kind;
            Add(face);
            if (!kind.Open)
                face.Tint = Rgba.Hex("#9C8AA0");
            look = World.Chance.Range(0, kind.Looks.Count);
            Next();
        }

        void Next()
        {
            // Steps of seven mix the faces: with ten looks, 3 is followed by 0, 7 and 4. When the
            // count is a multiple of seven, just a seventh of them comes round. There must be at
            // least one look, as a remainder by zero throws.
            look = (look + 7) % kind.Looks.Count;
            face.Picture = $"head/{kind.Name.ToLowerInvariant()}/{look:00}";
            face.Punch(.08f, .35f);
            // Plans its own next call, so the single one in the constructor keeps the faces going.
            After(.9, Next);
        }
    }
}
