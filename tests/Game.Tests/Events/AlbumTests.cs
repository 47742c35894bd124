/*
 * Checks the anniversary album, a game of finding pairs that cover photographs, from its saved
 * records up to its screens. A Resort supplies the world, the clock and the files; opening another
 * one on the same files plays a restart, after which the static Album and Money answer for the new
 * one. Some tests drive the rules directly through Deal, Judge and Cover, others enter the album
 * through Enter and tap its cards. Presents are booked apart from the move that earns them, so
 * balances are read after Settle or after a restart.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class AlbumTests
{
    readonly Resort resort = new Resort(now: new(2026, 4, 25, 12, 0, 0)).Open();

    static Data_Polaroid Photo(int number) => Album.Photographs[number];

    /// <summary>Finds all pairs, and answers what the last one brought.</summary>
    static Present[] Uncover(Data_Polaroid photo)
    {
        // Dealing comes first because cards have no faces before it, and one card of the currency
        // is handed out per pair, since each try costs one.
        Album.Deal(photo);
        Money.Card.Get(Album.Pairs);
        var pairs = Album.Cards(photo).FindAll(card => card.Card_Complete == 0).GroupBy(card => card.Card_Type);
        // ToArray runs the lazy query, so each pair is judged exactly once. At least one pair must
        // still be covered, or there is no last element to return.
        return pairs.Select(pair => Album.Judge(photo, pair.First(), pair.Last()).Presents).ToArray()[^1];
    }

    [Fact]
    public void Each_face_lies_on_two_cards_and_stays_where_it_was_dealt()
    {
        Album.Deal(Photo(4));
        var dealt = Album.Cards(Photo(4)).ConvertAll(card => card.Card_Type);
        Assert.All(dealt.CountBy(face => face), face => Assert.Equal(2, face.Value));
        // One tick has to be enough to bring the deal into the files, as the power cut leaves only
        // what was written.
        resort.World.Tick();
        _ = new Resort(resort.PowerCut(), now: resort.Clock.Now).Open();
        // Dealing a photograph that has been dealt must change nothing, or a restart would shuffle
        // the cards under the player.
        Album.Deal(Photo(4));
        Assert.Equal(dealt, Album.Cards(Photo(4)).ConvertAll(card => card.Card_Type));
    }

    [Fact]
    public void A_try_costs_a_card_and_the_last_pair_brings_the_present_although_the_game_is_cut_off()
    {
        double crystals = Money.Crystal.Owned,
            cards = Money.Card.Owned;
        Assert.IsType<Sum>(Assert.Single(Uncover(Photo(0))));
        resort.World.Tick();
        _ = new Resort(resort.Files, now: resort.Clock.Now).Open();
        // The present was returned but never shown to anybody; the 20 crystals must be there after
        // the restart all the same. The currency is level again because Uncover hands out as many
        // cards as its tries use up.
        Assert.Equal((crystals + 20, cards), (Money.Crystal.Owned, Money.Card.Owned));
        Assert.Equal((1, Album.Pairs), (Photo(0).Polaroid_Complete, Album.PairsFound(Photo(0))));
    }

    [Fact]
    public void The_last_page_opens_with_the_twelfth_photograph_and_one_of_them_can_be_found_again()
    {
        for (int photo = 0; photo < Album.Secret; photo++)
        {
            Assert.Equal((photo, 4), (Album.Found, Album.Pages));
            Uncover(Photo(photo));
        }
        Assert.Equal((5, 2), (Album.Pages, Album.Page(4).Count()));
        // Books the presents of the photographs found so far, which would otherwise be counted
        // into the first difference below.
        ItemManager.instance.Settle();
        for (int time = 0; time < 2; time++)
        {
            double crystals = Money.Crystal.Owned;
            Uncover(Photo(Album.Again));
            ItemManager.instance.Settle();
            Assert.Equal(crystals + 5, Money.Crystal.Owned);
            // Covering clears both the finished mark and the found pairs, so the second round
            // starts like the first and pays 5 crystals again.
            Album.Cover(Photo(Album.Again));
            Assert.Equal((0, 0), (Photo(Album.Again).Polaroid_Complete, Album.PairsFound(Photo(Album.Again))));
        }
    }

    [Fact]
    public void A_damaged_save_leaves_no_photograph_that_cannot_be_uncovered()
    {
        Uncover(Photo(0));
        Album.Deal(Photo(1));
        var dealt = Album.Cards(Photo(1)).ConvertAll(card => card.Card_Type);
        Album.Deal(Photo(2));
        // No face has this number: sixteen cards in eight pairs use 0 to 7.
        Album.Cards(Photo(2))[3].Card_Type = 40;
        resort.World.Close();
        const string file = "Save/JsonData_52_Event_1stAnniversary_PolaroidCard.json";
        // The first record is gone, and the others stand one place further up.
        string records = Envelope.Open(resort.Files.All[file]);
        // Skipping the first closing brace and the comma after it leaves the text at the second
        // record, so a new opening bracket makes it a valid list again. Envelope.Close wraps it up
        // as the loader expects.
        resort.Files.All[file] = Envelope.Close("[" + records[(records.IndexOf('}') + 2)..]);
        _ = new Resort(resort.Files, now: resort.Clock.Now).Open();
        // All records have moved up one place, and this deal is still intact, so cards must be
        // matched by the numbers they carry and not by their place in the list.
        Assert.Equal(dealt, Album.Cards(Photo(1)).ConvertAll(card => card.Card_Type));
        foreach (var photo in Album.Photographs)
        {
            // This includes the photograph that was finished before: it lost a card, so at least
            // one of its pairs has to be open again.
            Uncover(photo);
            Assert.Equal(Album.Pairs, Album.PairsFound(photo));
        }
    }

    /// <summary>Cards of one photograph only, in any order, with faces that nobody has dealt, and a pair found by halves.</summary>
    [Fact]
    public void What_has_been_found_stays_found_when_damaged_cards_are_dealt_anew()
    {
        resort.World.Tick();
        // The first three are marked as found: the two fives are a true pair, while 99 is a face
        // that does not exist and has no partner. So one pair counts as found, and the other
        // cards, with faces missing or present three times, are dealt anew.
        int[] faces = [5, 5, 99, 0, 0, -1, 3, 3, 3, 7, 7, 7, 1, 2, 4, 6];
        var cards = faces.Select((face, n) => $$"""{"index":3,"Card_Num":{{15 - n}},"Card_Type":{{face}},"Card_Complete":{{(n < 3 ? 1 : 0)}}}""");
        resort.Files.All["Save/JsonData_52_Event_1stAnniversary_PolaroidCard.json"] = Envelope.Close($"[{string.Join(",", cards)}]");
        _ = new Resort(resort.Files, now: resort.Clock.Now).Open();
        Album.Deal(Photo(3));
        Assert.Equal(1, Album.PairsFound(Photo(3)));
        Assert.Single(Uncover(Photo(3)));
        // The file held no cards for this photograph; they are created undealt, with face -1.
        Assert.All(Album.Cards(Photo(0)), card => Assert.Equal((-1, 0), (card.Card_Type, card.Card_Complete)));
    }

    [Fact]
    public void A_photograph_that_lies_bare_and_has_brought_nothing_brings_it_when_it_is_looked_at()
    {
        // Halving the card numbers 0 to 15 gives the faces 0 to 7 twice each. The cards are all
        // marked as found while the photograph itself is not marked as finished, which is the
        // state to be repaired.
        foreach (var card in Album.Cards(Photo(0)))
            (card.Card_Type, card.Card_Complete) = (card.Card_Num / 2, 1);
        double crystals = Money.Crystal.Owned;
        // The second visit makes sure that the present is paid once only.
        for (int visit = 0; visit < 2; visit++)
        {
            Enter(0);
            resort.World.Play(6);
            resort.World.Screens.HideAll();
        }
        ItemManager.instance.Settle();
        Assert.Equal(crystals + 20, Money.Crystal.Owned);
    }

    static FlipCard[] Cards(Screen album) => [.. album.Below<FlipCard>().Where(card => card.Showing)];

    /// <summary>
    /// Opens the album at a photograph, through the screens as a player would. The help is marked
    /// as read first, because it would otherwise cover the album. Pages are turned to the right
    /// until the picture is found; each turn must rebuild the page at once, since no time is played
    /// between the taps.
    /// </summary>
    UI_Popup_1stAnniversary_Album Enter(int photo)
    {
        foreach (string help in new[] { "Album", "Polaroid" })
            resort.World.Platform.Preferences.Set("1stAnniversary_Help_" + help, 1);
        var album = UIManager.Open<UI_Popup_1stAnniversary_Album>();
        resort.World.Play(1);
        Button? With(string picture) => album.Below<Button>().FirstOrDefault(button => button.Below<Sprite>().Any(sprite => sprite.Picture == picture));
        for (int page = 0; page < Album.Pages && With($"album/{photo:00}") == null; page++)
            With("icon/right")!.Tap!();
        With($"album/{photo:00}")!.Tap!();
        resort.World.Play(1);
        return album;
    }

    [Fact]
    public void The_first_time_it_is_explained_before_anything_else()
    {
        // Undoes the mark that this help has been seen, so it opens on top of the album; the back
        // key then closes the help alone.
        resort.World.Platform.Preferences.Set(Feast.Birthday.Seen, 0);
        var album = UIManager.Open<UI_Popup_1stAnniversary_Album>();
        resort.World.Play(1);
        Assert.IsType<UI_Popup_Event_Help>(resort.World.Screens.Visible[^1]);
        resort.World.Input.Press(Key.Back);
        resort.World.Play(1);
        Assert.Same(album, resort.World.Screens.Visible[^1]);
    }

    [Fact]
    public void Nobody_leaves_with_a_card_turned_over()
    {
        var album = Enter(1);
        Cards(album)[0].Tap!();
        resort.World.Play(1);
        foreach (var leave in new Action[] { () => resort.World.Input.Press(Key.Back), album.Below<CloseButton>().Single().Tap! })
        {
            leave();
            resort.World.Play(.2);
            Assert.Equal((true, Texts.Get("Popup_1st_Message_02")), (album.Visible, resort.Toast));
            // Lets the first message fade, so that the second way out has to bring its own.
            resort.World.Play(5);
        }

        // A third one waits until the two have been compared.
        double cards = Money.Card.Owned;
        // Four taps in a row must cost one card only: two cards are compared, and the rest may not
        // start another try meanwhile. That the album closes afterwards shows that none was left
        // turned over.
        foreach (var card in Cards(album)[..4])
            card.Tap!();
        resort.World.Play(4);
        Assert.Equal(cards - 1, Money.Card.Owned);
        album.Below<CloseButton>().Single().Tap!();
        resort.World.Play(1);
        Assert.False(album.Visible);
    }

    /// <summary>Finds what lies on a photograph by tapping, and goes on as soon as one can.</summary>
    void Play(UI_Popup_1stAnniversary_Album album, int photo)
    {
        Money.Card.Get(Album.Pairs);
        var cards = Album.Cards(Photo(photo));
        var places = Cards(album);
        foreach (var pair in cards.Index().GroupBy(card => card.Item.Card_Type))
        {
            foreach (var (place, _) in pair)
                places[place].Tap!();
            resort.World.Play(1.2);
        }
    }

    [Fact]
    public void A_found_photograph_is_seen_before_what_it_brings_and_who_has_seen_enough_gets_it_at_once()
    {
        var album = Enter(0);
        Play(album, 0);
        Assert.Equal(1, Photo(0).Polaroid_Complete);
        resort.World.Play(1.5);
        Assert.Same(album, resort.World.Screens.Visible[^1]);
        resort.World.Input.Press(Key.Back);
        resort.World.Play(.2);
        Assert.IsType<UI_Popup_Present>(resort.World.Screens.Visible[^1]);
    }

    [Fact]
    public void The_secret_page_is_news_once()
    {
        foreach (int photo in Enumerable.Range(0, 11))
            Uncover(Photo(photo));
        List<string> news = [];
        for (int photo = 11; photo < 14; photo++)
        {
            var album = Enter(photo);
            Play(album, photo);
            resort.World.Play(5);
            resort.Press("Button_Ok");
            resort.World.Play(1);
            news.Add(resort.World.Screens.Visible[^1].Name);
            resort.World.Screens.HideAll();
            resort.World.Play(1);
        }
        Assert.Equal(["UI-Popup_Message", "UI-Popup_1stAnniversary_Album", "UI-Popup_1stAnniversary_Album"], news);
        var again = UIManager.Open<UI_Popup_1stAnniversary_Album>();
        resort.World.Play(1);
        Assert.Same(again, resort.World.Screens.Visible[^1]);
    }

    [Fact]
    public void The_back_key_leads_from_a_photograph_to_its_page_and_from_there_out()
    {
        var album = Enter(4);
        resort.World.Input.Press(Key.Back);
        resort.World.Play(1);
        Assert.Equal((true, 0), (album.Visible, Cards(album).Length));
        resort.World.Input.Press(Key.Back);
        resort.World.Play(1);
        Assert.False(album.Visible);
    }

    [Fact]
    public void Cards_that_are_laid_again_show_their_new_faces_for_a_moment()
    {
        Album.Cards(Photo(Album.Again)).ForEach(card => (card.Card_Type, card.Card_Complete) = (card.Card_Num / 2, 1));
        Album.Finish(Photo(Album.Again));
        for (int photo = 0; photo < Album.Secret; photo++)
            Uncover(Photo(photo));
        resort.World.Platform.Preferences.Set("Open_1stAlbum_LastPage", 1);
        var album = Enter(Album.Again);
        album.Below<SoapButton>().First(button => button.Label.Text == Texts.Get("Album_Again")).Tap!();
        Assert.All(Cards(album), card => Assert.Equal((false, true), (card.Flipped, card.Moves)));
        resort.World.Play(1);
        Assert.Equal(16, Cards(album).Count(card => card is { Flipped: true, Moves: false }));
    }

    [Fact]
    public void The_cards_are_laid_again_only_when_the_last_pair_has_gone()
    {
        for (int photo = 0; photo < Album.Secret; photo++)
            Uncover(Photo(photo));
        var last = Photo(Album.Again);
        Album.Deal(last);
        foreach (var pair in Album.Cards(last).GroupBy(card => card.Card_Type).Skip(1))
            Album.Judge(last, pair.First(), pair.Last());
        Money.Card.Get(2);
        var album = Enter(Album.Again);
        foreach (var card in Cards(album))
            card.Tap!();
        resort.World.Play(.3);
        var again = album.Below<SoapButton>().Single(button => button.Label.Text == Texts.Get("Album_Again"));
        Assert.Equal((1, false), (last.Polaroid_Complete, again.On));
        resort.World.Play(5);
        Assert.True(again.On);
    }

    [Fact]
    public void A_look_under_the_cards_costs_a_hint_and_what_is_left_is_to_be_seen()
    {
        var album = Enter(1);
        var hint = album.Below<SoapButton>().First(button => button.Showing);
        int hints = (int)Money.Hint.Owned;
        hint.Tap!();
        resort.World.Play(1);
        Assert.Equal(hints, Money.Hint.Owned);
        resort.World.Input.Tap(resort.World.Screens.Visible[^1].Below<PriceButton>().Single().Middle);
        resort.World.Play(.1);
        Assert.Equal(hints - 1, Money.Hint.Owned);
        Assert.EndsWith($" {hints - 1}", hint.Label.Text);
    }

    [Theory]
    [InlineData(0, "UI-Popup_1stAnniversary_AD_MoreCard")]
    [InlineData(1, "UI-Popup_1stAnniversary_Album")]
    public void Without_a_card_one_is_offered_more(int cards, string seen)
    {
        Money.Card.Get(cards - Money.Card.Owned);
        var album = Enter(2);
        Cards(album)[0].Tap!();
        resort.World.Play(1);
        Assert.Equal((seen, cards), (resort.World.Screens.Visible[^1].Name, Money.Card.Owned));
    }

    /// <summary>Half an hour a day brings some seven cards from guests. Somebody with a poor memory remembers the last three faces he saw, one with a
    /// good memory all of them.</summary>
    [Theory]
    [InlineData(3, 15, 51)]
    [InlineData(16, 10, 51)]
    public void The_album_lasts_for_weeks_and_ends_within_its_feast(int remembers, int soonest, int latest)
    {
        int day = 0;
        var luck = new Random(remembers);
        foreach (var photo in Album.Photographs)
        {
            Album.Deal(photo);
            var known = new List<Data_PolaroidCard>();
            while (photo.Polaroid_Complete == 0 && day < 100)
            {
                while (Money.Card.Owned < 1)
                {
                    day++;
                    Money.Card.Get(7);
                }
                var left = Album.Cards(photo).FindAll(card => card.Card_Complete == 0);
                known.RemoveAll(card => card.Card_Complete == 1);
                var pair = known.GroupBy(card => card.Card_Type).FirstOrDefault(faces => faces.Count() == 2)?.ToArray();
                var one = pair?[0] ?? left.Except(known).OrderBy(_ => luck.Next()).FirstOrDefault() ?? left[luck.Next(left.Count)];
                var other =
                    pair?[1]
                    ?? known.Find(card => card != one && card.Card_Type == one.Card_Type)
                    ?? left.Except(known).Where(card => card != one).OrderBy(_ => luck.Next()).FirstOrDefault()
                    ?? left.First(card => card != one);
                Album.Judge(photo, one, other);
                known = [.. known.Append(one).Append(other).Distinct().TakeLast(remembers)];
            }
        }
        Assert.InRange(day, soonest, latest);
    }

    [Theory]
    [InlineData("", "en", false)]
    [InlineData("http://mewbay.example/year", "en", false)]
    [InlineData("https://mewbay.example/year", "en", true)]
    [InlineData("https://mewbay.example/year", "ko_KR", false)]
    public void A_survey_is_offered_where_there_is_a_safe_page_for_it_and_thanked_for_once(string page, string language, bool asked)
    {
        var platform = resort.World.Platform;
        (platform.Settings, platform.Language) = (new() { Survey = ("", page) }, language);
        Assert.Equal(asked, UI_Popup_1stAnniversary_Survey.Asked);
        if (!asked)
            return;
        double crystals = Money.Crystal.Owned;
        for (int visit = 0; visit < 2; visit++)
        {
            UIManager.Open<UI_Popup_1stAnniversary_Survey>();
            resort.World.Play(1);
            resort.Press("Birthday_Survey_Go");
            resort.World.Play(1);
            resort.World.Screens.HideAll();
        }
        ItemManager.instance.Settle();
        Assert.Equal(crystals + 100, Money.Crystal.Owned);
        Assert.Equal([page, page], ((SharingRecord)platform.Sharing).Done);
    }
}
