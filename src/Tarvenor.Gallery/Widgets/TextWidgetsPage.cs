/*
 * Builds a page of widgets that work on text or move a piece of the interface: player names, an
 * ellipsis, a ticker, a row to swipe and a fold-out. Fill calls one method for each sample, which
 * adds a section to the column it is given. The ticker, the swipe row and the fold-out share a
 * pattern: a box with a RectMask cuts off whatever the widget moves or folds out of it.
 */
using Tarvenor.Gallery.Controls;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Transitions;
using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Gallery.Widgets;

[SceneBuilder("Gallery.TextWidgets")]
sealed class TextWidgetsPage() : ControlPage("Names, tickers, folds and swipes")
{
    const float SWIPE_PIXELS = 200, SWIPE_PIVOT = 0.3f;

    protected override void Fill(SceneObject left, SceneObject right, Journal journal)
    {
        left.Section("Player name");
        AddName(left, "NILOTES", "Neferu");
        // The empty tag shows the case in which a player has no alliance.
        AddName(left, "", "Khalid without an alliance");
        AddEllipsis(left);
        AddTicker(left);
        AddSwipeRow(right);
        AddFoldOut(right);
    }

    static void AddName(SceneObject column, string tag, string name)
    {
        var line = column.Line(0);
        // The three parts are assigned while the component is added, because Set writes to them
        // right afterwards. The separator is passed as an object and not as a text.
        line.Add<UiPlayerName>(view =>
        {
            view.m_alliance = line.Text("", Theme.Quiet);
            view.m_separator = line.Text("", Theme.Quiet).SceneObject;
            view.m_name = line.Text("", Theme.Value);
        }).Set(tag, name);
    }

    static void AddEllipsis(SceneObject column)
    {
        column.Section("Ellipsis and length");
        var text = column.Text("The river rises every summer and leaves black soil on the fields along its banks", Theme.Body);
        // The text must neither shrink nor be cut off by itself, so that shortening it is left to
        // UiTextWithEllipsis.
        text.BestFit = false;
        text.Overflow = TextOverflow.Show;
        text.Add<UiTextWithEllipsis>();
        column.Text("", Theme.Small).Add<TextLength>(probe => probe.t = text);
    }

    static void AddTicker(SceneObject column)
    {
        column.Section("Ticker");
        var strip = column.Box("Ticker").Sized(height: Theme.Row56);
        strip.Plate(Looks.Card);
        strip.Add<RectMask>();
        var news = strip.Text("The caravan has arrived from the south", Theme.Body, Align.MiddleCenter, "News");
        strip.Add<UiTextTicker>(ticker => ticker.m_text = news.SceneObject.Rect!);
    }

    static void AddSwipeRow(SceneObject column)
    {
        column.Section("Swipe row");
        var place = column.Box("Swipe").Sized(height: Theme.Row72);
        place.Add<RectMask>();
        // Comes before the row, so the row is drawn over it and uncovers it when it moves to the
        // left.
        place.Text("Delete", Theme.Value, Align.MiddleRight);
        var row = place.Row(Theme.Row72, "Swiped row").SceneObject;
        // Hangs on the left edge with the full height of the place and a fixed width of one
        // column, so it can move sideways without being stretched.
        row.Rect!.Hang(Vector2.Zero, new(0, 1), new(0, 0.5f), Vector2.Zero, new(Theme.Column, 0));
        row.Box("Grip").Free().Add<EmptyGraphic>();
        row.Text("Drag me to the left", Theme.Body).SceneObject.Flexible();
        row.Add<UiMailEntrySwipe>(swipe =>
        {
            swipe.m_pivotMax = SWIPE_PIVOT;
            // Negative, because the row moves to the left.
            swipe.m_movementPixelSize = -SWIPE_PIXELS;
        });
    }

    static void AddFoldOut(SceneObject column)
    {
        column.Section("Fold-out");
        var toggle = column.Toggle("Details", on: true);
        // The outer box keeps its height, so the parts below stay in place while the inner one
        // folds.
        var window = column.Box("Room").Sized(height: Theme.Row120).Box("Fold");
        // Stretches along the top edge with a height of 0 and its pivot at the top, so the window
        // grows downwards.
        window.Rect!.Hang(new(0, 1), Vector2.One, new(0.5f, 1), Vector2.Zero, Vector2.Zero);
        window.Add<RectMask>();
        var details = window.Box("Details");
        // The card keeps its full height while the mask of the window hides a part of it. This
        // gives the fold-out a source whose size does not depend on the folding.
        details.Rect!.Hang(new(0, 1), Vector2.One, new(0.5f, 1), Vector2.Zero, new(0, Theme.Row120));
        details.Plate(Looks.Card);
        details.Text("This card folds in and out.", Theme.Body, Align.MiddleCenter);
        var fold = window.Add<UiFoldOut>(f =>
        {
            f.m_target = window.Rect;
            f.m_source = details.Rect;
        });
        toggle.Changed += fold.SetState;
    }
}
