/*
 * Shows the top bar with two buttons in the middle of the screen, one of which starts a flight of
 * gold from its own picture and the other a flight for spent brick.
 */
using Tarvenor.Gallery.Samples;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Hud;
using Tarvenor.Ui.Widgets.Flights;

namespace Tarvenor.Gallery.Motion;

/// <summary>Resources and items that fly to and from the bars.</summary>
[SceneBuilder("Hud.Flights")]
sealed class FlightsPage : SampleScreen
{
    protected override void Fill(SceneObject canvas)
    {
        canvas.Plate(Looks.Plain(Theme.Night800));
        var topBar = TopBarBuilder.Build(canvas);
        var tools = canvas.Shares(Theme.Button);
        tools.Rect!.Hang(new(0.5f), new(0.5f), new(0.5f), Vector2.Zero, new(Theme.Column, Theme.Button));
        var gain = tools.Button(ButtonKind.Green, "Gain gold", glyph: "resource/m_gold");
        var spend = tools.Button(ButtonKind.Red, "Spend 1,500");
        gain.SceneObject.Share();
        spend.SceneObject.Share();
        // Takes the finished top bar, so the bar must be built first.
        var flights = FlightsBuilder.Build(canvas, topBar);
        Do(gain, () => flights.StartAddResourcesAnimation(UiResourceType.Gold, 1, gain.Picture!.Transform, gain.SceneObject, 0));
        Do(spend, () => flights.StartSpendResourcesAnimation(UiResourceType.Brick, 1500, null));
    }

    /// <summary>Also runs the action immediately, so that it is visible in a picture.</summary>
    static void Do(ButtonPart button, Action act)
    {
        button.Get<Button>()!.Clicked += act;
        // Again starts with no time left, so it acts on its first frame and then waits for
        // infinity, which never runs down. Later runs come from clicks.
        button.Add<Again>(a => (a.Seconds, a.Act) = (float.PositiveInfinity, act));
    }
}
