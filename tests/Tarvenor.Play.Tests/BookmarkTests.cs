/*
 * Plays the bookmark dialogs from end to end: clicks and keys go in at the client, and the outcome
 * is read from the screens, the camera or the server's table. The constructor brings the player
 * through the city onto the map, and as xUnit creates an instance for each test, no test sees
 * another's bookmarks. OpenList opens the dialog with the coordinates and the list, Edit goes on
 * from there to the selected entry, and Type fills a field as a player would. Rows that a test
 * needs beforehand go straight into the server's table, before OpenList.
 */
using Tarvenor.Core;
using Tarvenor.Frame.StartupData;
using Tarvenor.Server.Services.Bookmarks;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Bookmarks;
using Tarvenor.Ui.Screens.Locators;

namespace Tarvenor.Play.Tests;

/// <summary>Tests the creation of bookmarks, and camera flights to them.</summary>
public sealed class BookmarkTests : IDisposable
{
    readonly PlayRig _play = new();
    readonly MapPlayer _map;

    public BookmarkTests()
    {
        _play.PlayUntilCity();
        _map = new(_play);
        _map.Enter();
    }

    public void Dispose() => _play.Dispose();

    /// <summary>
    /// Copied to an array within the callback, so that assertions look at a snapshot and not at the
    /// table that the server works with.
    /// </summary>
    BookmarkRow[] Stored => _play.Ask(world => world.Table<BookmarkRow>().All.ToArray());

    [Fact]
    public void A_bookmark_is_made_from_a_card_then_edited_visited_and_deleted()
    {
        _map.Tap(_map.Home);
        _play.WaitFor(DialogType.City);
        _play.Rig.Click(_play.Seen<UiCreateBookmarkButton>());
        _play.WaitFor(DialogType.CreateBookmark);
        _play.Click("Create");
        _play.WaitFor(DialogType.City);
        // Single also proves that one click stored one row and not two.
        Assert.Equal(("Your city", _map.Home.x, _map.Home.y), Stored.Select(row => (row.Name, row.X, row.Y)).Single());
        _play.Rig.Click(UiView.TopBar!.m_button);
        _play.WaitFor(DialogType.Invalid);

        OpenList();
        var editor = Edit();
        Type(editor.m_name, "Throne");
        // Six digits for two fields: the first three fill X, and the typing runs on into Y, which
        // gives the (300, 100) expected below.
        Type(editor.m_coordinates.m_x, "300100");          // in a lake
        _play.Click("Save");
        _play.WaitFor(DialogType.JumpToLocation);
        Assert.True(_play.Sees("Throne"));
        _play.Click("Go there");
        _play.Until(() => _map.LookAt == new IntVector2(300, 100), "at the bookmark");
        _map.WaitForCamera();

        OpenList();
        Edit();
        _play.Click("Delete");
        _play.Click("Yes");
        _play.Until(() => _play.Sees("No bookmarks yet"), "without bookmarks");
        Assert.Empty(Stored);
    }

    [Fact]
    public void Coordinates_beyond_the_map_are_refused_and_the_last_free_bookmark_saves_without_a_warning()
    {
        _play.Change(world =>
        {
            // Takes the ids 1 to 49, so that the bookmark created below is the fiftieth, which the
            // screen counts as "50".
            for (int i = 1; i < 50; i++) world.Table<BookmarkRow>().Add(2, i, new() { Id = i, Name = $"Place {i}", X = i, Y = i });
        });
        OpenList();
        Type(_play.Seen<CoordinateFields>().m_x, "640");
        _play.Click("Go there");
        _play.Until(() => _play.Sees("This place is not on the map"), "told about the coordinates");

        _play.Click("New bookmark");
        _play.WaitFor(DialogType.CreateBookmark);
        _play.Click("Create");

        _play.WaitFor(DialogType.JumpToLocation);
        Assert.Equal("50", _play.Seen<UiBookmarksScreen>().m_bookmarksAmount.Owned);
        // With the last place taken, the button for another bookmark must be gone, and no warning
        // may have come up on the way.
        Assert.False(_play.Sees("Careful!") || _play.Sees("New bookmark"));
    }

    [Fact]
    public void A_bookmark_whose_answer_got_lost_is_listed_all_the_same()
    {
        OpenList();
        _play.Click("New bookmark");
        _play.WaitFor(DialogType.CreateBookmark);
        var late = new TaskCompletionSource();
        _play.Server.Disturb = http =>      // the server stores the bookmark, but its response is lost
        {
            // OnStarting runs when the handler has done its work and the response is about to
            // leave, so the row exists while the client still waits. Returning false below lets
            // the server handle the request as usual.
            if (http.Request.Path == "/map/bookmark/create") http.Response.OnStarting(() => _play.HoldBack(late.Task));
            return Task.FromResult(false);
        };
        _play.Click("Create");
        // The answer is still held here, so the client must have learnt of the bookmark in another
        // way. It is released only afterwards.
        _play.RunUntil(() => UiView.Data.BookmarksDataProvider.GetBookmarksCount() == 1, 60, "told of the bookmark");
        late.SetResult();
    }

    [Fact]
    public void Typed_coordinates_stay_when_the_bookmarks_are_loaded_again()
    {
        _play.Change(world => world.Table<BookmarkRow>().Add(2, 1, new() { Id = 1, Name = "Oasis", X = 100, Y = 200 }));
        OpenList();
        var fields = _play.Seen<CoordinateFields>();
        Assert.Equal("100", fields.m_x.Text);
        // There is no click before this: the opened dialog has its focus in X with the text
        // selected, so the digits replace "100".
        _play.Rig.Type("31");               // in place of the bookmark's
        _play.Get<IStartupDataService>().Current();
        _play.Run(2);
        Assert.Equal("31", fields.m_x.Text);
        // Choosing an entry by hand does overwrite what was typed, unlike the reload above.
        _play.Click("Oasis");
        Assert.Equal("100", fields.m_x.Text);
    }

    [Fact]
    public void Enter_confirms_a_corrected_x_beside_the_y_of_a_bookmark()
    {
        _play.Change(world => world.Table<BookmarkRow>().Add(2, 1, new() { Id = 1, Name = "Oasis", X = 300, Y = 200 }));
        OpenList();
        _play.Rig.Type("999");
        _play.Rig.Key(Key.Enter);           // leads to the Y of the bookmark
        _play.Rig.Key(Key.Enter);
        Assert.True(_play.Sees("This place is not on the map"));
        // After the refusal the focus is in X again. One Enter is enough now, and Y keeps the 200
        // of the bookmark.
        _play.Rig.Type("310");
        _play.Rig.Key(Key.Enter);
        _play.Until(() => _map.LookAt == new IntVector2(310, 200), "at the corrected place");
    }

    [Fact]
    public void A_new_bookmark_is_for_the_place_that_the_player_has_typed_and_cancelling_it_leads_back_there()
    {
        _play.Change(world => world.Table<BookmarkRow>().Add(2, 1, new() { Id = 1, Name = "Oasis", X = 100, Y = 200 }));
        OpenList();
        _play.Rig.Type("31");
        _play.Rig.Key(Key.Enter);
        _play.Rig.Type("54");
        _play.Click("New bookmark");
        _play.WaitFor(DialogType.CreateBookmark);
        _play.Click("Cancel");
        _play.WaitFor(DialogType.JumpToLocation);
        var fields = _play.Seen<CoordinateFields>();
        Assert.Equal(("31", "54"), (fields.m_x.Text, fields.m_y.Text));

        _play.Click("New bookmark");
        _play.WaitFor(DialogType.CreateBookmark);
        // Changes X alone. The 54 in the stored row therefore shows that the dialog took over the
        // typed Y.
        Type(_play.Seen<UiCreateBookmarkScreen>().m_coordinates.m_x, "40");
        _play.Click("Create");
        _play.WaitFor(DialogType.JumpToLocation);
        Assert.Contains(Stored, row => (row.X, row.Y) == (40, 54));
        _play.Until(() => fields.m_x.Text == "40", "at the place of the new bookmark");
    }

    [Fact]
    public void Cancelling_a_new_bookmark_leads_back_to_the_typed_place_although_the_list_came_meanwhile()
    {
        _play.Change(world => world.Table<BookmarkRow>().Add(2, 1, new() { Id = 1, Name = "Oasis", X = 100, Y = 200 }));
        // Set up before the list is opened, so that its answer is held until SetResult, when the
        // dialog for the new bookmark is already open. The arriving Oasis must not replace the
        // typed 31 by its own 100.
        var list = _play.DelayAnswer("bookmark/list");
        OpenList();
        _play.Rig.Type("31");
        _play.Click("New bookmark");
        _play.WaitFor(DialogType.CreateBookmark);
        list.SetResult();
        _play.Until(() => UiView.Data.BookmarksDataProvider.GetBookmarksCount() == 1, "told the bookmarks");
        _play.Click("Cancel");
        _play.WaitFor(DialogType.JumpToLocation);
        Assert.Equal("31", _play.Seen<CoordinateFields>().m_x.Text);
    }

    void OpenList()
    {
        _play.Run(1);
        _play.Rig.Click(_play.Seen<LocatorDialogView>().m_jumpToButton);
        _play.WaitFor(DialogType.JumpToLocation);
    }

    /// <summary>
    /// Needs the open list with a selected entry, otherwise the cast yields null and the click
    /// fails. Editing uses the same dialog type as creating.
    /// </summary>
    UiCreateBookmarkScreen Edit()
    {
        _play.Rig.Click(((UiBookmarkEntry)_play.Seen<UiBookmarksList>().GetSelectedEntry()!).m_editBtn);
        _play.WaitFor(DialogType.CreateBookmark);
        return _play.Seen<UiCreateBookmarkScreen>();
    }

    /// <summary>
    /// The click gives the field the focus, and SelectAll makes the first key replace the old text.
    /// Keys are sent one by one to whatever has the focus, so long input can continue in the next
    /// field.
    /// </summary>
    void Type(InputField field, string text)
    {
        _play.Rig.Click(field);
        field.SelectAll();
        foreach (char key in text) _play.Rig.Type($"{key}");
        _play.Run(0.3);
    }
}
