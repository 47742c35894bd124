/*
 * Opens the collection book and the closet behind it and checks what they show: marks for what is
 * new, hidden names, wishes, Honor and outfits. Tests set the guest rows directly, open windows
 * through UIManager and read badges and labels back from the screen, while texts that need no
 * window come from GuestEntry. OpenBook turns to a page and lets a second pass, and New reads the
 * badge of one photo. Marks are cleared at different moments: those for a newly met guest when the
 * book is closed, those for new clothes when the closet is opened.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

/// <summary>The collection book and the closets that it leads to.</summary>
public class BookTests
{
    readonly Resort resort = new Resort().Open();

    static Data_Guest Apricot => Json_Guest.instance.Rows[0];

    UI_Dictionary OpenBook(int page = 0)
    {
        var book = UIManager.Open<UI_Dictionary>();
        book.Select(page);
        resort.World.Play(1);
        return book;
    }

    /// <summary>
    /// Photos are counted in the order of the page, so 0 is Apricot on the first one. Single fails
    /// if a photo has no badge or more than one.
    /// </summary>
    static bool New(UI_Dictionary book, int photo) => book.Below<Photo>().ElementAt(photo).Below<Badge>().Single().On;

    [Fact]
    public void Whom_one_has_met_is_new_only_once()
    {
        Apricot.Guest_Get = 1;
        UIManager.instance.Dictionary_Notice = true;
        var book = UIManager.Open<UI_Dictionary>();
        resort.World.Play(1);
        Assert.True(New(book, 0));
        Assert.False(New(book, 1));
        // Somebody who looks at the staff and turns back still finds him marked.
        book.Select(1);
        book.Select(0);
        Assert.True(New(book, 0));
        // Closing the book is what uses up the marks; turning its pages, as above, doesn't.
        book.Hide();
        Assert.False(UIManager.instance.Dictionary_Notice);
        Assert.False(New(OpenBook(), 0));
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void Whom_one_has_not_looked_at_still_calls_after_a_new_start(int met, bool calls)
    {
        // He has never turned to the staff.
        OpenBook();
        // Set after the book was opened, so this meeting hasn't been seen in it.
        Apricot.Guest_Get = met;
        Json_Guest.instance.Save();
        resort.World.Close();
        // The notice is worked out anew from the saved rows. With nobody met it stays off,
        // although the staff page was never opened.
        new Resort(resort.Files).Open();
        Assert.Equal(calls, UIManager.instance.Dictionary_Notice);
    }

    [Fact]
    public void A_page_keeps_the_name_of_a_stranger_but_tells_what_he_wishes_for()
    {
        // Needs somebody who is not yet met and who wishes for a piece of furniture, or there
        // would be no wish to look for.
        var stranger = Json_Guest.instance.Rows.First(guest => guest is { Guest_Get: 0, Guest_Require_Object_01: > 0 });
        OpenBook();
        UI_DictionaryInfo.Open(new GuestEntry(stranger));
        string[] texts = [.. resort.World.Screens.Visible[^1].Below<Label>().Select(label => label.Text)];
        Assert.DoesNotContain(Texts.Get(stranger.Guest_Name), texts);
        // The closet button is missing as well: it comes only with a guest who has been met.
        Assert.DoesNotContain(Texts.Get("Business_Closet"), texts);
        string wish = Texts.Get(RoomPlan.Piece(stranger.Guest_Require_Object_01)!.name);
        // The wish stands inside a longer sentence, so part of a label is enough, whereas the name
        // above is compared with whole labels.
        Assert.Contains(texts, text => text.Contains(wish));
    }

    [Fact]
    public void The_Honor_that_a_guest_asks_for_is_red_until_there_is_enough()
    {
        var guest = Json_Guest.instance.Rows.First(guest => guest.Guest_Require_Honor > 100);
        // A function and not a value, because the line has to be built again after the purse has
        // changed.
        string Asked() => new GuestEntry(guest).Lines.Single(line => line.StartsWith(Texts.Get(guest.Guest_Field_05), StringComparison.Ordinal));
        // Leaves the player exactly one Honor short. The single point that follows must change the
        // line, so having just enough counts as enough.
        Money.Honor.Get(guest.Guest_Require_Honor - 1 - Money.Honor.Owned);
        string red = Asked();
        Money.Honor.Get(1);
        Assert.NotEqual(red, Asked());
        Assert.EndsWith($" {guest.Guest_Require_Honor}", Asked());
    }

    [Fact]
    public void A_place_is_kept_for_everybody_also_for_who_is_won_or_invited()
    {
        // Makes sure that there is a guest of this kind who isn't open yet; without one, the count
        // below would say nothing about kept places.
        Assert.Contains(Json_Guest.instance.Rows, guest => guest is { Guest_Type: 2, Guest_Open: 0 });
        Assert.Equal(Json_Guest.instance.Rows.Count, OpenBook().Below<Photo>().Count());
    }

    [Fact]
    public void A_special_guest_is_spoken_of_in_sentences_of_his_own()
    {
        var specials = Json_Guest.instance.Rows.FindAll(guest => guest.IsSpecial);
        string[] sentences = [.. specials.SelectMany(guest => new GuestEntry(guest).Lines.Take(2))];
        // Two lines from each special guest, none of them shared. A guest with fewer than two
        // lines would make the count fall short too.
        Assert.Equal(2 * specials.Count, sentences.Distinct().Count());
        Assert.All(sentences, sentence => Assert.EndsWith(".", sentence));
    }

    [Fact]
    public void In_the_closet_something_always_stays_on()
    {
        // The closet button is there only for guests who have been met.
        Apricot.Guest_Get = 1;
        OpenBook();
        UI_DictionaryInfo.Open(new GuestEntry(Apricot));
        resort.World.Play(1);
        resort.Press("Business_Closet");
        var closet = Assert.IsType<UI_Guest_Closet>(resort.World.Screens.Visible[^1]);
        void Tap(int card)
        {
            resort.World.Input.Tap(closet.Below<ItemCard>().ElementAt(card).Picture.Middle);
            resort.World.Play(.5);
        }

        // The costume on card 0 isn't owned yet, so the tap brings a message and no change.
        Tap(0);
        Assert.Equal(Texts.Get("Popup_Clothes_Message_01"), resort.Toast);
        Tap(1);
        Assert.Equal(Texts.Get("Popup_Clothes_Message_00"), resort.Toast);

        // Now that the costume is owned, the same tap puts it on. The list of worn outfits then
        // holds the costume alone, so what was worn before came off.
        Json_Guest_Costume.instance.Get_Gacha_Costume(Json_Guest_Costume.instance.GetList_Guest_Costumes(Apricot.Guest_Clothes_index)[0].index);
        Tap(0);
        Assert.Equal([Wardrobe.Costume], Wardrobe.Of(Apricot).Where(outfit => outfit.Worn).Select(outfit => outfit.Kind));
    }

    [Fact]
    public void A_new_swimsuit_is_marked_in_the_book_until_the_closet_was_opened()
    {
        // Apricot counts as met and as already looked at, so a mark on the photo can come only
        // from the suit.
        Apricot.Guest_Get = Apricot.Guest_Notice = 1;
        Money.Honor.Get(1000);
        Money.Shell.Get(100_000);
        Assert.True(ClothShop.Suits.Buy(ClothShop.Suits.Clothes.Single(suit => ClothShop.Suits.Worn(suit) == "guest/00/suit")));
        Assert.True(New(OpenBook(), 0));
        // Opened a second time on purpose: looking at the book must not take this mark away.
        Assert.True(New(OpenBook(), 0));
        UIManager.Open<UI_Guest_Closet>().GetClosetData(Apricot);
        Assert.False(New(OpenBook(), 0));
    }
}
