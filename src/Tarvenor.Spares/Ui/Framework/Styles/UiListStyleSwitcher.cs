using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Framework.Styles;

/// <summary>Passes its state to all entries of a list: to the `UiListEntryStyleSwitcher`s of an entry, or to its own switcher if it has none.</summary>
public sealed class UiListStyleSwitcher : UiStyleSwitcher
{
    readonly List<UiListEntryStyleSwitcher> m_parts = [];

    [Authored] public UiList m_list;

    protected override void UpdateStyle()
    {
        for (int i = 0; i < m_list.GetEntryCount(); i++) PassOn(m_list.GetEntry(i)!);
        base.UpdateStyle();
    }

    void PassOn(UiListEntry entry)
    {
        m_parts.Clear();
        entry.GetAllInChildren(m_parts, inactive: true);
        if (m_parts.Count == 0 && entry.Get<UiStyleSwitcher>() is { } whole) CopyTo(whole);
        foreach (var part in m_parts)
            if (part.m_styleSwitcher == null || part.m_styleSwitcher == this) CopyTo(part);
    }

    void CopyTo(UiStyleSwitcher other)
    {
        other.Disabled = Disabled;
        other.Selected = Selected;
        other.Boosted = Boosted;
    }
}
