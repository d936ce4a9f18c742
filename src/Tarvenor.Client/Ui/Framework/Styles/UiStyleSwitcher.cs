/*
 * Keeps three independent flags, disabled, selected and boosted, and turns them into one
 * `UiStyleType` for the selectors and into the visibility of four object lists. All setters end in
 * `UpdateStyle`, which subclasses can override; enabling the object runs it too, so authored flags
 * take effect without a setter call.
 */
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Framework.Styles;

/// <summary>Passes a state to several style selectors, and shows or hides objects that belong to a state.</summary>
public class UiStyleSwitcher : UiBehaviour
{
    [Authored] public SceneObject[] m_disabledGameObjects = [], m_enabledGameObjects = [], m_selectedGameObjects = [], m_boostedGameObjects = [];
    [Authored] public UiStyleSelector[] m_selectors = [];
    /// <summary>If true and no selectors are set, all selectors below the object are used.</summary>
    [Authored] public bool m_fillWithChildren;
    [Authored] public bool m_disabled, m_selected, m_boosted;

    public bool Disabled { get => m_disabled; set => Set(ref m_disabled, value); }
    public bool Selected { get => m_selected; set => Set(ref m_selected, value); }
    public bool Boosted { get => m_boosted; set => Set(ref m_boosted, value); }

    public void Clear() => SetStyleWithMask(UiStyleType.None);

    /// <summary>
    /// Replaces all three flags. The fields are written directly, so that `UpdateStyle` runs once
    /// and not after each flag.
    /// </summary>
    public void SetStyleWithMask(UiStyleType mask)
    {
        m_boosted = (mask & UiStyleType.Boosted) != 0;
        m_disabled = (mask & UiStyleType.Disabled) != 0;
        m_selected = (mask & UiStyleType.Selected) != 0;
        UpdateStyle();
    }

    /// <summary>
    /// Takes a single state. A combination such as Selected | Boosted matches none of the three and
    /// clears all flags.
    /// </summary>
    public void SetStyleAndResetOthers(UiStyleType style) =>
        SetStyleWithMask(style is UiStyleType.Boosted or UiStyleType.Disabled or UiStyleType.Selected ? style : UiStyleType.None);

    protected virtual void UpdateStyle()
    {
        // Default stands for "not disabled" and is combined with the others: selected alone gives
        // Default | Selected, selected and disabled give Disabled | Selected.
        var type = (m_disabled ? UiStyleType.Disabled : UiStyleType.Default) | (m_selected ? UiStyleType.Selected : 0) | (m_boosted ? UiStyleType.Boosted : 0);
        foreach (var selector in m_selectors) selector.SetType(type);
        // An object in several lists follows the last of these calls that contains it.
        Show(m_disabledGameObjects, m_disabled);
        Show(m_enabledGameObjects, !m_disabled);
        Show(m_selectedGameObjects, m_selected);
        Show(m_boostedGameObjects, m_boosted);
    }

    protected override void OnWake()
    {
        if (m_selectors.Length > 0 || !m_fillWithChildren) return;
        var found = new List<UiStyleSelector>();
        // Inactive children count as well, so selectors in hidden objects also receive the state.
        // Selectors added later are not found.
        SceneObject.GetAllInChildren(found, inactive: true);
        m_selectors = [.. found];
    }

    protected override void OnEnabled() => UpdateStyle();

    void Set(ref bool flag, bool value)
    {
        if (value == flag) return;
        flag = value;
        UpdateStyle();
    }

    static void Show(SceneObject[] objects, bool on)
    {
        foreach (var o in objects) o.OrNone()?.SetActive(on);
    }
}
