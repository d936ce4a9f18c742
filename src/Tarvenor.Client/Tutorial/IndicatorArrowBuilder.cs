/*
 * Assembles a hidden layer with the arrow's image and a touch notifier, and wires them into a
 * TutorialIndicatorArrow, whose Indicate switches the layer on.
 */
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Tooltips;

namespace Tarvenor.Tutorial;

/// <summary>Builds the one arrow that shows the player where to tap.</summary>
static class IndicatorArrowBuilder
{
    const float SIZE = 128;

    public static TutorialIndicatorArrow Build(SceneObject screen)
    {
        var layer = screen.Box("Indicator");
        layer.SetActive(false);
        layer.Add<Canvas>();        // it moves in every frame
        var image = layer.Icon("symbol/pointer", SIZE);
        var arrow = image.Transform.Parent!.SceneObject.Rect!;
        // The pivot at the bottom centre is the tip, so turning and pulsing leave the spot it
        // points at in place.
        arrow.Hang(new(0.5f), new(0.5f), new(0.5f, 0), Vector2.Zero, new(SIZE));
        var touches = layer.Add<TouchNotifier>();
        return layer.Add<TutorialIndicatorArrow>(a =>
        {
            a.m_rectTransform = arrow;
            a.m_image = image;
            a.m_touchNotifier = touches;
        });
    }
}
