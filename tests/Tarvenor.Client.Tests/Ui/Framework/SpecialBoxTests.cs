/*
 * Plays through message boxes as a player would: a box is shown or arrives with its gallery scene,
 * the rig steps until it can be used, and buttons are clicked by field or by label. The results
 * are read from counters in the callbacks, visible texts, the clipboard or opened addresses. The
 * steps between clicks matter, because a box needs frames to open, close or change its content.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Frame;
using Tarvenor.Frame.FeatureFlags;
using Tarvenor.Frame.Prefs;
using Tarvenor.Frame.StartupData;
using Tarvenor.Injection;
using Tarvenor.Model.Guardians;
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Client.Tests.Ui.Framework;

/// <summary>Tests message boxes with their pages in the gallery.</summary>
public sealed class SpecialBoxTests : IDisposable
{
    readonly TestRig _rig = new TestRig().With(GameAssemblies.All);

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void A_dear_answer_is_asked_about_in_the_same_box_and_counts_then()
    {
        _rig.Load("Gallery.PaidBox");
        int paid = 0;
        // The callback counts how often the answer really goes through and returns true to accept
        // it.
        UiView.MessageBox!.ShowAllianceDonationCooldownActive(120, _ => ++paid > 0);
        var box = UiView.MessageBox.Box;
        _rig.Step(30);
        _rig.Click(box.m_btInstant);
        // The first click only turns the box into a question: nothing is paid, and the box stays
        // open.
        Assert.Equal((0, true), (paid, box.IsOpen));
        _rig.Step(60);
        _rig.Click(box.m_btOptionA);
        Assert.Equal((1, false), (paid, box.IsOpen));
    }

    [Fact]
    public void The_address_of_a_page_can_be_copied_where_there_is_no_browser()
    {
        const string page = "https://help.example.org/?player=7";
        _rig.Load("Gallery.PaidBox");
        UiView.MessageBox!.Close();
        _rig.Step(60);
        // Without a browser, opening a page shows a box with a "Copy" button instead.
        _rig.HasBrowser = false;
        WebPages.Open(page);
        _rig.Step(60);
        _rig.Click(_rig.Label("Copy"));
        Assert.Equal(page, Device.ReadText());
    }

    [Fact]
    public void Languages_can_be_looked_at_twice_without_a_choice()
    {
        _rig.Load("Gallery.LanguageBox");
        // The second round shows that closing without a choice does not keep the box from being
        // shown again.
        for (int i = 0; i < 2; i++)
        {
            UiView.MessageBox!.ShowSelectLanguageMessageBox();
            _rig.Step(30);
            Assert.Contains("Deutsch", _rig.VisibleTexts());
            Assert.True(UiView.MessageBox.CloseFirstMessageBox());
            _rig.Step(30);
            Assert.False(UiView.MessageBox.CloseFirstMessageBox());
        }
    }

    [Fact]
    public void Whoever_cannot_pay_is_told_so()
    {
        _rig.Load("Gallery.PaidBox");
        // The long remaining pause makes ending it dearer than the sample player can afford.
        UiView.MessageBox!.ShowAllianceDonationCooldownActive(1_000_000, _ => true);
        _rig.Step(30);
        _rig.Click(UiView.MessageBox.Box.m_btInstant);
        _rig.Step(30);
        Assert.Contains("Not enough ankhs", _rig.VisibleTexts());
    }

    [Fact]
    public void The_last_minute_of_a_pause_is_ended_for_nothing()
    {
        _rig.Load("Gallery.PaidBox");
        int ended = 0;
        // With nothing left of the pause there is no price, so one click ends it without a further
        // question.
        UiView.MessageBox!.ShowAllianceDonationCooldownActive(0, _ => ++ended > 0);
        _rig.Step(60);
        _rig.Click(_rig.Label("Finish for free"));
        Assert.Equal(1, ended);
    }

    [Theory]
    [InlineData(3, false)]
    [InlineData(4, true)]
    public void Who_likes_the_game_enough_is_led_to_the_store(int stars, bool opensStore)
    {
        _rig.Load("Gallery.RatingBox");
        _rig.Step(30);
        // The threshold itself counts: 4 stars open the store, 3 do not.
        Get<StartupDataModel>().Initialize(new() { ratingRequiredStarsForRedirection = 4 }, "");
        ClientSettings.Current = ClientSettings.Current with { StoreUrl = "https://store.example.test/" };
        var box = _rig.FindAll<UiRatingMessageBox>().Single();
        // The buttons are counted from zero, so 4 stars are button 3.
        _rig.Click(box.m_starButtons[stars - 1]);
        _rig.Click(box.m_rateButton);
        // The rating is remembered in both cases, whether or not the store opens.
        Assert.True(Get<ITvPlayerPrefs>().AlreadyRated);
        Assert.Equal(opensStore ? ["https://store.example.test/"] : [], _rig.OpenedAddresses);
    }

    [Fact]
    public void After_a_rare_summon_the_player_may_share_it_once_back_in_the_city()
    {
        _rig.Load("Gallery.PaidBox");
        Get<FeatureFlagModel>().Update(new() { flag = FeatureFlags.SOCIAL_ALLOW_SHARE, isActive = true });
        UiView.MessageBox!.Close();
        // The two names also differ in case, so the lower-case one has to be recognised as well.
        foreach (var (guardian, opens) in new[] { ("MONSTER_ASSASSIN_CROCODILE", false), ("monster_healer_phoenix", true) })
        {
            Get<GuardianSummonedSignal>().Dispatch(guardian);
            // Nothing may appear right after the summon. The offer waits until all dialogs are
            // closed.
            Assert.False(UiView.MessageBox.CloseFirstMessageBox());
            Get<UiAllDialogsClosedSignal>().Dispatch();
            _rig.Step(30);
            // The return value tells whether a box was open, and the call also clears it away for
            // the next round.
            Assert.Equal(opens, UiView.MessageBox.CloseFirstMessageBox());
        }
    }

    static T Get<T>() where T : class => Context.Root!.Binder.Get<T>();
}
