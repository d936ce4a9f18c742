namespace Tarvenor.Ui.Widgets.LayoutRules;

/// Stretches the object horizontally in proportion to the window's aspect ratio.
public sealed class ScaleWithScreenWidth : ScreenFitter
{
    /// The ratio of width to height at which the x scale is `m_referenceXScale`.
    [Authored] public float m_referenceAspectRatio = 9f / 16;
    [Authored] public float m_referenceXScale = 1;

    protected override void Fit(Vector2 screenSize) =>
        Transform.LocalScale = Transform.LocalScale with { X = m_referenceXScale * screenSize.X / screenSize.Y / m_referenceAspectRatio };
}
