/*
 * Builds three lists to try scrolling on: a long one of buttons with a horizontal strip among its
 * rows, one that is clamped at its ends, and one with a single entry. Only the button rows report
 * to the journal.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Gallery.Controls;

[SceneBuilder("Gallery.ScrollViews")]
sealed class ListPage() : ControlPage("Lists that scroll")
{
    const float StripHeight = 104;

    protected override void Fill(SceneObject left, SceneObject right, Journal journal)
    {
        left.Section("Pull, throw, wheel, bar");
        var list = left.List();
        for (int i = 1; i <= 40; i++)
        {
            // Added before the fourth row is made, so the strip comes between rows 3 and 4.
            if (i == 4) AddStrip(list.Content!.SceneObject);
            var row = list.Content!.SceneObject.Row<Button>(Theme.Row72, $"Row {i}");
            row.SceneObject.Text(row.Name, Theme.Heading);
            row.Get<Button>()!.Clicked += () => journal.Tell($"{row.Name} was pressed");
        }

        right.Section("Stops at its ends");
        var firm = right.List(Theme.Tight);
        firm.Movement = ScrollMovement.Clamped;
        // The first value runs from 1000 to 12000 against a fixed 6000, so the list shows amounts
        // below it, equal to it in the sixth entry, and above it.
        for (int i = 1; i <= 12; i++) firm.Content!.SceneObject.Price("resource/m_gold", $"Price {i}").Show(i * 1000, 6000);
        right.Section("Nothing to scroll");
        right.List().Content!.SceneObject.Price("resource/m_food", "Food").Show(10, 20);
    }

    /// <summary>A horizontal list inside a vertical one. Each handles drags along its own axis.</summary>
    static void AddStrip(SceneObject list)
    {
        var strip = list.Box("Strip").Sized(height: StripHeight);
        strip.Add<EmptyGraphic>();
        strip.Add<RectMask>();
        var content = strip.Line(name: "Content");
        // Hangs on the left edge of the strip and stretches over its full height. The fitter below
        // therefore leaves the vertical size free and only fits the width to the tiles.
        content.Rect!.Hang(Vector2.Zero, new(0, 1), new(0, 0.5f), Vector2.Zero, Vector2.Zero);
        content.Add<SizeFitter>(f => f.Vertical = SizeFit.Free);
        foreach (var rarity in Enum.GetValues<UiRarity>())
            for (int i = 0; i < 3; i++) content.Tile(StripHeight, Art.Glyph("symbol/m_upkeep"), rarity);
        strip.Add<ScrollView>(s =>
        {
            s.Content = content.Rect;
            s.Horizontal = true;
            s.Vertical = false;
        });
    }
}
