/*
 * Plays a client against a server in the same process and clicks through a player's dealings with
 * alliances: searching, joining, asking, founding, leaving and disbanding. The constructor brings
 * the game to the city, where the action bar offers the button that opens the dialog. ClickTab
 * presses a button of that bar, OpenDialog and Search build on it, and Opened, Type and Confirm
 * work the overlay that appears. The tests then wait with Until for a text or a number of Rows,
 * and let time pass with Run between clicks. Those about slow lines hold a call back by its path
 * and let it go with SetResult at the moment that matters.
 */
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Ui.Data.Alliances;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Alliances.Lists;
using Tarvenor.Ui.Screens.Alliances.Members;
using Tarvenor.Ui.Screens.Alliances.Overlays;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

/// <summary>A player without an alliance joins or creates one, with clicks.</summary>
public sealed class AllianceDialogTests : IDisposable
{
    /// <summary>
    /// xUnit creates a new instance of the class for each test case, so the cases share no city,
    /// alliance or server state through this field, and Dispose ends the rig after each of them.
    /// </summary>
    readonly PlayRig _play = new();

    public AllianceDialogTests() => _play.PlayUntilCity();

    public void Dispose() => _play.Dispose();

    static IAllianceDataProvider Alliances => UiView.Data.AllianceDataProvider;
    /// <summary>
    /// Evaluated anew on each use, so a condition given to Until sees the list as it is at that
    /// moment. Rows that are inactive in the scene don't count, and the order by Index makes
    /// Rows[0] the first and Rows[^1] the last of the active entries.
    /// </summary>
    UiAllianceEntry[] Rows => [.. _play.Rig.FindAll<UiAllianceEntry>().Where(row => row.SceneObject.ActiveInHierarchy).OrderBy(row => row.Index)];

    [Fact]
    public void An_alliance_is_searched_joined_and_left()
    {
        OpenDialog();
        _play.Until(() => Rows.Length > 5, "offered alliances");
        ClickTab(UiActionButtonType.AllianceSearch);
        var field = Opened<AllianceSearchComponent>().m_searchInputField;
        Assert.True(field.Focused);
        // One character is below the minimum of two, so confirming brings a hint and leaves the
        // overlay open. That is why the next text is typed without another click on the tab.
        Type(field, "S");
        Confirm();
        _play.Until(() => _play.Sees("Type at least 2 characters."), "told to type more");
        Type(field, "nobody");
        Confirm();
        _play.Until(() => Rows.Length == 0, "left without results");
        _play.Run(2);
        Assert.True(_play.Sees("No alliance found. Try other words."));
        ClickTab(UiActionButtonType.AllianceSearch);
        // The field fetched at the beginning is used again although the overlay has been closed
        // and reopened, so this relies on the overlay keeping its input field. The words lack the
        // space of "Golden Scarabs" and break off early, yet must find it.
        Type(field, "GoldenSca");
        Confirm();
        _play.Until(() => Rows.Length == 1 && _play.Sees("Golden Scarabs"), "shown the result");
        _play.Run(1);
        _play.Rig.Click(Rows[0]);
        _play.Until(() => _play.Sees("Join"), "invited to join");
        _play.Click("Join");
        _play.Until(() => Alliances.IsPartOfAlliance() && _play.Sees("Who we are"), "welcomed on the overview");

        _play.Until(() => _play.Sees("Welcome to the alliance!"), "given gifts");
        _play.Run(2);
        _play.Click("Claim");
        _play.Until(() => !_play.Sees("Claim"), "back in the dialog");
        _play.Run(1);
        _play.Click("Ranks, messages and dismissals");
        _play.Until(() => _play.Sees("Player1") && _play.Sees("Leader"), "listed among the members");
        ClickTab(UiActionButtonType.AllianceOverview);
        _play.Click("Leave alliance");
        _play.Run(1);
        _play.Click("Yes");
        _play.Until(() => !Alliances.IsPartOfAlliance() && Rows.Length > 5, "back at the list");

        // The same words as before are searched once more, because joining and leaving lie in
        // between: a result remembered from the first search must not keep the list from showing
        // it again.
        ClickTab(UiActionButtonType.AllianceSearch);
        Type(Opened<AllianceSearchComponent>().m_searchInputField, "GoldenSca");
        Confirm();
        _play.Until(() => Rows.Length == 1, "shown the result of the same search again");
    }

    /// <summary>As on a slow line.</summary>
    [Fact]
    public void Results_that_were_asked_for_before_a_new_search_do_not_end_it()
    {
        _play.Change(_ =>
        {
            // Forty matches are more than the list loads at once, so that scrolling has a reason
            // to ask for further ones.
            for (int i = 0; i < 40; i++) _play.Server.Get<AllianceBook>().Add($"Rowers{i}", $"R{i}");
        });
        OpenDialog();
        Search("Rowers");
        _play.Until(() => Rows.Length > 5, "shown results");
        // Must come before the wheel is turned, since it is the request caused by scrolling that
        // has to be held. It is let go after the second search has been confirmed, so that old
        // results for "Rowers" compete with the new one.
        var late = _play.Delay("alliance/search");
        _play.Rig.Wheel(Rows[0].SceneObject, -30);
        _play.Run(1);
        Search("GoldenSca");
        late.SetResult();
        _play.Until(() => _play.Sees("Golden Scarabs"), "shown the result");
        _play.Run(1);
        // A row of "Rowers" added by the late results would make this more than one, even though
        // "Golden Scarabs" is visible.
        Assert.Single(Rows);
    }

    /// <summary>As on a slow line.</summary>
    [Fact]
    public void Suggestions_that_arrive_late_do_not_end_a_search()
    {
        OpenDialog();
        Search("GoldenSca");
        _play.Until(() => Rows.Length == 1, "shown the result");
        // Leaving for the city and opening the dialog again makes it ask for suggestions anew. The
        // delay is set in between, so these suggestions are still outstanding when the search for
        // "Nobody" is confirmed, and must not fill the empty result when they come.
        _play.LookAtCity();
        var late = _play.Delay("alliance/suggested");
        OpenDialog();
        Search("Nobody");
        late.SetResult();
        _play.Until(() => _play.Sees("No alliance found. Try other words."), "told that there is none");
    }

    /// <summary>As on a slow line.</summary>
    [Fact]
    public void A_new_member_reads_nothing_wrong_about_the_alliance_before_its_details_arrive()
    {
        OpenDialog();
        _play.Until(() => Rows.Length > 5, "offered alliances");
        _play.Run(1);
        _play.Rig.Click(Rows[2]);
        _play.Until(() => _play.Sees("Join"), "invited to join");
        var late = _play.DelayAnswer("alliance/detail");
        _play.Click("Join");
        _play.Until(() => _play.Sees("Who we are"), "welcomed on the overview");
        // These are the texts that unfilled details would produce: a level of 0 and an empty
        // description. Until the answer is let go the page must show neither; afterwards it has to
        // show the real values, "1,000 to level 2" and the description.
        Assert.False(_play.Sees("1 to level 0") || _play.Sees("This alliance has not written anything yet."));
        late.SetResult();
        _play.Until(() => _play.Sees("1,000 to level 2") && _play.Sees("One of us is always awake. Ask, and help comes."), "told about it");
    }

    /// <summary>As on a slow line.</summary>
    [Fact]
    public void A_member_can_be_clicked_again_before_the_list_is_loaded_anew()
    {
        DialogType.AllianceInfo.OpenDialog(new AllianceInfoContext(1), closeOthers: true);
        var list = Opened<UiAllianceInfoMemberList>();
        // More than one member is needed because the entry at index 1, the second one, is clicked.
        _play.Until(() => list.GetEntryCount() > 1, "shown the members");
        _play.Run(1);
        _play.Rig.Click(list.GetEntry(1)!);
        _play.WaitFor(DialogType.PlayerProfile);
        _play.Run(1);
        // Set while the profile covers the alliance's page, so it catches the member list that is
        // asked for on the way back. The second click thus meets entries whose renewal is pending,
        // and the answer is released after the profile has opened, which shows that the click did
        // not depend on it.
        var late = _play.DelayAnswer("alliance/list_members");
        _play.Rig.Key(Key.Escape);
        _play.WaitFor(DialogType.AllianceInfo);
        _play.Run(1);
        _play.Rig.Click(list.GetEntry(1)!);
        _play.WaitFor(DialogType.PlayerProfile);
        late.SetResult();
    }

    [Fact]
    public void Who_asks_to_join_after_a_look_at_the_page_of_an_alliance_still_sees_it()
    {
        OpenDialog();
        _play.Until(() => Rows.Length > 5, "offered alliances");
        _play.Rig.Wheel(Rows[0].SceneObject, -30);          // those that answer requests are at the end
        _play.Run(1);
        _play.Rig.Click(Rows[^1]);
        _play.Until(() => _play.Sees("Ask to join"), "invited to ask");
        _play.Click("More about it");
        _play.WaitFor(DialogType.AllianceInfo);
        _play.Run(1);
        // Returning from the alliance's page must leave the row selected, because "Ask to join" is
        // clicked next without choosing a row again.
        _play.Rig.Key(Key.Escape);
        _play.WaitFor(DialogType.Alliances);
        _play.Run(1);
        _play.Click("Ask to join");
        _play.Run(2);
        Assert.True(_play.Sees("You have asked to join."));
    }

    [Fact]
    public void An_emptied_search_field_brings_the_suggestions_back()
    {
        OpenDialog();
        Search("Nobody");
        _play.Until(() => _play.Sees("No alliance found. Try other words."), "told that there is none");
        ClickTab(UiActionButtonType.AllianceSearch);
        var field = Opened<AllianceSearchComponent>().m_searchInputField;
        // Selecting and deleting leaves the field empty whatever it held. Confirming no text at
        // all is a case of its own: it restores the suggestions, whereas a single character is
        // refused with a hint.
        field.SelectAll();
        _play.Rig.Key(Key.Backspace);
        Confirm();
        _play.Until(() => Rows.Length > 5, "offered alliances");
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_leaves_the_search_without_writing_keeps_the_suggestions(bool withEscape)
    {
        OpenDialog();
        Search("GoldenSca");
        _play.Until(() => Rows.Length == 1, "shown the result");
        _play.LookAtCity();
        OpenDialog();
        _play.Until(() => Rows.Length > 5, "offered alliances");
        ClickTab(UiActionButtonType.AllianceSearch);
        if (withEscape) _play.Rig.Key(Key.Escape);
        else _play.Click("Cancel");
        _play.Run(1);
        // Both halves matter: Escape or Cancel has to close the overlay, and the list behind it
        // must still hold the suggestions. The earlier result for "GoldenSca" would be a single
        // row.
        Assert.True(UiView.OverlayStack!.IsEmpty && Rows.Length > 5);
    }

    [Fact]
    public void Searching_still_works_after_an_alliance_has_let_the_player_in_meanwhile()
    {
        OpenDialog();
        ClickTab(UiActionButtonType.AllianceSearch);
        var field = Opened<AllianceSearchComponent>().m_searchInputField;
        long me = _play.PlayerId;
        // The player enters alliance 7 on the server while the search overlay is open on the
        // client, which learns of it through the push. The wait below makes sure that the client
        // knows before the search is confirmed.
        _play.Let(push => _play.Server.Get<Membership>().Enter(
            me, _play.Server.Get<AllianceBook>().Find(7)!, Proto.Shared.AllianceRank.AllianceRank_RANK_1, push));
        _play.Until(Alliances.IsPartOfAlliance, "let in");
        Type(field, "GoldenSca");
        Confirm();              // The list that would have shown the result has gone.
        ClickTab(UiActionButtonType.AllianceSearch);
        Type(field, "GoldenSca");
        Confirm();
        _play.Until(() => Rows.Length == 1, "shown the result");
    }

    /// <param name="page">The button of the page on which the player is when the alliance is disbanded, or an empty string for the list.</param>
    [Theory]
    [InlineData("", "Join")]
    [InlineData("", "More about it")]
    [InlineData("More about it", "Join")]
    public void A_disbanded_alliance_leaves_the_list_when_the_player_hears_of_its_end(string page, string button)
    {
        OpenDialog();
        Search("GoldenSca");
        _play.Until(() => Rows.Length == 1, "shown the result");
        _play.Run(1);
        _play.Rig.Click(Rows[0]);
        _play.Until(() => _play.Sees("Join"), "invited to join");
        if (page != "") _play.Click(page);
        _play.Run(1);
        // Single throws unless exactly one alliance has the tag, so the test depends on the server
        // starting with one alliance tagged "SCA", the Golden Scarabs.
        _play.Let(push => _play.Server.Get<Membership>().Disband(_play.Server.Get<AllianceBook>().All.Single(alliance => alliance.Tag == "SCA"), push));
        _play.Click(button);
        _play.Until(() => _play.Sees("This alliance does not exist anymore."), "told of its end");
        _play.Run(1);
        _play.Click("OK");
        _play.Run(1);
        // After the message is confirmed the player must be on the list, also when he was on the
        // details page. The search result has lost its one row, and no button to join may remain.
        Assert.True(UiView.DialogManager!.IsCurrent(DialogType.Alliances) && Rows is [] && !_play.Sees("Join"));
    }

    [Fact]
    public void Alliances_that_speak_the_players_language_come_first()
    {
        OpenDialog();
        _play.Until(() => Rows.Length > 5, "offered alliances");
        Assert.Equal("en_US", Alliances.GetAllianceInfo(0)!.languageFlag);
    }

    [Fact]
    public void An_alliance_is_founded_and_disbanded()
    {
        _play.Command("city/max_city");
        OpenDialog();
        ClickTab(UiActionButtonType.AllianceCreate);
        var form = Opened<UiAllianceOverlayDialogCreate>();
        // The name is expected back as "‹Nile›Friends": the angle brackets are exchanged for
        // similar signs, so that they can't act as markup, and the space is gone.
        Type(form.m_nameInputField, "<Nile> Friends");
        Type(form.m_tagInputField, "SCA");
        Confirm();
        _play.Until(() => _play.Sees("This tag is taken. Try another one."), "told that the tag is taken");
        // Typed without a click or a selection. It works because the refusal leaves the cursor in
        // the tag field with "SCA" replaceable; otherwise the tag compared below would not be
        // exactly "NIL".
        _play.Rig.Type("NIL");
        Confirm();
        _play.Until(() => _play.Sees("‹Nile›Friends") && _play.Sees("Disband"), "shown the new alliance");
        Assert.Equal(("NIL", UiAllianceRank.Leader), (Alliances.GetAllianceTag(), Alliances.GetOwnRank()));
        _play.Click("Level 1");
        _play.Until(() => _play.Sees("Alliance level"), "told what the level is good for");
        Assert.True(_play.Sees("1,000 to level 2"));
        _play.Command("alliance/addexperience", ("experience", 1_000_000));
        _play.Until(() => _play.Sees("Level 20"), "at the highest level");
        // Level 20 is the last one, so the page must not promise a next level once the experience
        // exceeds what the levels need.
        Assert.False(_play.Sees("0 to level 21"));

        _play.Click("Disband");
        var disband = Opened<UiAllianceOverlayDialogDisband>();
        // The word is compared with its case: "goodbye" is refused, the field is emptied and the
        // hint appears. Typing the right word brings the warning back before Enter confirms it.
        _play.Rig.Type("goodbye");
        _play.Rig.Key(Key.Enter);
        _play.Run(1);
        Assert.True(Alliances.IsPartOfAlliance() && disband.m_securityInputField.Text == "" && _play.Sees("Please type exactly \"GOODBYE\"."));
        _play.Rig.Type("GOODBYE");
        Assert.True(_play.Sees("This cannot be undone. All alliance buildings are lost."));
        _play.Rig.Key(Key.Enter);
        _play.Until(() => !Alliances.IsPartOfAlliance() && Rows.Length > 5, "back at the list");
    }

    [Fact]
    public void The_powers_lead_back_to_the_alliance_also_when_it_was_entered_through_the_embassy()
    {
        _play.Command("city/max_city");
        _play.Command("alliance/fill", ("members", 3));
        // Enters by way of the building instead of the alliance dialog, so that dialog has not
        // been open before. Escape from the temple must nevertheless lead to it and not to the
        // embassy.
        _play.Get<UiGoToBuildingSignal>().Dispatch(UiBuildingType.Embassy, UiActionButtonType.VisitBuilding);
        _play.WaitFor(DialogType.Building);
        ClickTab(UiActionButtonType.AllianceSkills);
        _play.WaitFor(DialogType.AllianceTemple);
        _play.Rig.Key(Key.Escape);
        _play.Run(1);
        Assert.True(UiView.DialogManager!.IsCurrent(DialogType.Alliances));
    }

    void Search(string words)
    {
        ClickTab(UiActionButtonType.AllianceSearch);
        Type(Opened<AllianceSearchComponent>().m_searchInputField, words);
        Confirm();
    }

    void OpenDialog()
    {
        ClickTab(UiActionButtonType.Alliances);
        _play.WaitFor(DialogType.Alliances);
    }

    /// <summary>
    /// Waits for an active instance, as one may exist in the scene while hidden, and then gives the
    /// overlay half a second to settle before it is handed out for clicks.
    /// </summary>
    T Opened<T>() where T : Component
    {
        _play.Until(() => _play.Rig.FindAll<T>().Any(part => part.SceneObject.ActiveInHierarchy), $"shown a {typeof(T).Name}");
        _play.Run(0.5);
        return _play.Seen<T>();
    }

    /// <summary>
    /// Looks for the common overlay type rather than a particular one, so the same helper confirms
    /// a search and the form for founding an alliance.
    /// </summary>
    void Confirm() => _play.Rig.Click(_play.Seen<UiAllianceOverlay>().m_confirmButton);

    /// <summary>
    /// The button is looked up again after the pause instead of being kept from the wait, so the
    /// click goes to what the bar offers then. The second after it gives the page time to change.
    /// </summary>
    void ClickTab(UiActionButtonType tab)
    {
        _play.Until(() => UiView.ActionBar!.GetButton(tab) != null, $"offered {tab}");
        _play.Run(0.5);
        _play.Rig.Click(UiView.ActionBar!.GetButton(tab)!);
        _play.Run(1);
    }

    /// <summary>
    /// Selecting the old text first makes the new one replace it, so a field can be filled
    /// repeatedly.
    /// </summary>
    void Type(InputField field, string text)
    {
        _play.Rig.Click(field);
        field.SelectAll();
        _play.Rig.Type(text);
        _play.Run(0.3);
    }
}
