namespace Tarvenor.Ui.Widgets.LayoutRules;

/// <summary>Stretches the object horizontally in proportion to the window's aspect ratio.</summary>
public sealed class ScaleWithScreenWidth : ScreenFitter
{
    /// <summary>The ratio of width to height at which the x scale is `m_referenceXScale`.</summary>
    [Authored] public float m_referenceAspectRatio = 9f / 16;
    [Authored] public float m_referenceXScale = 1;

    protected override void Fit(Vector2 screenSize) =>
        Transform.LocalScale = Transform.LocalScale with { X = m_referenceXScale * screenSize.X / screenSize.Y / m_referenceAspectRatio };
}
