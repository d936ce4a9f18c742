namespace Tarvenor.Ui.Framework.Styles;

/// Dresses parts of the screen for one of four states.
public sealed class UiStyleSelector : Component
{
    /// A state without a style looks like the default.
    public record struct Styles(UiStyle? Default, UiStyle? Selected = null, UiStyle? Disabled = null, UiStyle? Boosted = null);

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

    public UiStyle? GetStyleByType(UiStyleType type) =>
        (type.HasFlag(UiStyleType.Selected) ? m_styles.Selected : null)
        ?? (type.HasFlag(UiStyleType.Disabled) ? m_styles.Disabled : null)
        ?? (type.HasFlag(UiStyleType.Boosted) ? m_styles.Boosted : null)
        ?? m_styles.Default;

    public void UpdateStyle()
    {
        if (GetStyleByType(m_type) is not { } style) return;
        style.ApplyTo(m_target);
        foreach (var target in m_additionalTargets) style.ApplyTo(target);
    }
}
