namespace Mewbay.Game;

// The line that tells the player what happened.
public sealed partial class GameManager
{
    public void Send_System_Message(string text) => UI_SystemMessage.instance.Show(text);

    /// <summary>"Not now": what the tutorial or a story doesn't allow.</summary>
    public void Refuse() => Send_System_Message(Texts.Get("Popup_Tutorial_Return_00"));

    public void Send_System_Message_Apple(double amount) => Gain("Icon_Apple", "Popup_AD_Apple_Message_01", amount);

    public void Send_System_Message_Honor(int amount) => Gain("Icon_Honor", "Popup_Honor_Message_00", amount);

    void Gain(string icon, string key, double amount) => Send_System_Message(Texts.Icon(icon) + " " + Texts.Get(key, amount));

    public void Popup_Message(string key) => UIManager.Open<UI_Popup_Message>().SetMessage(key);
}
