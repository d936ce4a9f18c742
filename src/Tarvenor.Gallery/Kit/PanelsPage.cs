/*
 * Shows the kit's panels with typical contents, and its festive parts beside them. Fill puts three
 * panels in one line of the page: a titled one with cards, an empty one and one that is loading.
 * Finish draws on the canvas instead and places the reward, its caption and the logo by anchors.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Gallery.Kit;

/// <summary>Panels with what may stand in them, and the festive parts.</summary>
[SceneBuilder("Gallery.KitPanels")]
sealed class PanelsPage() : KitPage("Panels, rewards")
{
    protected override void Fill(SceneObject page)
    {
        var line = page.Shares(344, Theme.Pad);
        var panel = line.TitledPanel("Panel");
        panel.Panel.Share();
        panel.Head.Tool(Sign.Info, ButtonKind.LightBlue);
        panel.Content.Card().Text("Card", Theme.Body);
        panel.Content.Card(Theme.Turquoise400).Text("Card with an accent", Theme.Body);

        // A bare panel gets its padding from a layout added here, while the titled panel above is
        // filled through its Content.
        var empty = line.Panel().Share();
        empty.Add<VerticalLayout>(l => l.Padding = new(Theme.Pad));
        empty.Empty("symbol/new", "No letters yet.", "Write one");

        var loading = line.Panel().Share();
        loading.Add<VerticalLayout>(l => (l.Padding, l.Spacing) = (new(Theme.Pad), Theme.Gap));
        for (int i = 0; i < 3; i++) loading.Loading();
    }

    protected override void Finish(SceneObject canvas)
    {
        const float size = 1100, chest = 200;
        var reward = canvas.Box("Reward");
        reward.Rect!.Hang(new(0.3f, 0.28f), new(0.3f, 0.28f), new(0.5f), Vector2.Zero, new(size));
        reward.Rays();
        reward.Treasure(chest).SceneObject.Rect!.AnchoredPosition = new(0, 40);
        var stage = canvas.Stage();
        // The anchors run from 0 to 0.6 and the size adds no width, so the stage spans the left 60
        // % of the canvas.
        stage.Rect!.Hang(Vector2.Zero, new(0.6f, 0), new(0.5f, 0), new(0, 40), new(0, 168));
        stage.Text("Royal chest", Theme.Title, Align.MiddleCenter);
        stage.Text("3 chests opened", Theme.Quiet, Align.MiddleCenter);

        canvas.Logo().Rect!.Hang(new(0.8f, 0.3f), new(0.8f, 0.3f), new(0.5f), Vector2.Zero, new(960, 240));
    }
}
