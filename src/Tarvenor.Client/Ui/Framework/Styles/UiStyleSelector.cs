namespace Tarvenor.Ui.Framework.Styles;

/// Dresses parts of the screen for a state.
public sealed class UiStyleSelector : Component
{
    /// A state without a style looks like the default. Of several states at once the first one here counts.
    /// The last four mean what a screen wants them to.
    public record struct Styles(
        UiStyle? Default, UiStyle? Selected = null, UiStyle? Disabled = null, UiStyle? Boosted = null,
        UiStyle? StyleA = null, UiStyle? StyleB = null, UiStyle? StyleC = null, UiStyle? StyleD = null)
    {
        public readonly UiStyle? Of(UiStyleType type) =>
            (type.HasFlag(UiStyleType.Selected) ? Selected : null)
            ?? (type.HasFlag(UiStyleType.Disabled) ? Disabled : null)
            ?? (type.HasFlag(UiStyleType.Boosted) ? Boosted : null)
            ?? (type.HasFlag(UiStyleType.StyleA) ? StyleA : null)
            ?? (type.HasFlag(UiStyleType.StyleB) ? StyleB : null)
            ?? (type.HasFlag(UiStyleType.StyleC) ? StyleC : null)
            ?? (type.HasFlag(UiStyleType.StyleD) ? StyleD : null)
            ?? Default;
    }

    [Authored] public Styles m_styles;
    [Authored] public Graphic m_target;
    [Authored] public Graphic[] m_additionalTargets = [];
    [Authored] public UiStyleType m_type = UiStyleType.None;

    public void SetType(UiStyleType type)
    {
        if (type == m_type) return;
        m_type = type;
        UpdateStyle();
    }

    public void UpdateStyle()
    {
        if (m_styles.Of(m_type) is not { } style) return;
        style.ApplyTo(m_target);
        foreach (var target in m_additionalTargets) style.ApplyTo(target);
    }
}
