/*
 * Shows one bonus in a category and reports clicks on it. Initialize sets what depends on the
 * definition alone, icon and name; ShowValue sets what depends on the player's data, and runs
 * again at each update.
 */
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Pictures;
using static Tarvenor.Ui.Screens.Modifiers.ModifierOverviewDefinition;

namespace Tarvenor.Ui.Screens.Modifiers;

/// <summary>One bonus: its name, the names of its sources, and its value.</summary>
public sealed class UiModifierOverviewCategoryModifierEntry : UiListEntry
{
    [Authored] public UiModifierOverviewList m_overview;
    [Authored] public UiIcon m_icon;
    [Authored] public Text m_modifierName;
    [Authored] public Text m_sources;
    [Authored] public UiModifierEntryValue m_value;

    /// <summary>
    /// Null until Initialize. The overview reads it when the row is chosen, so a row must be
    /// initialized before it can be chosen.
    /// </summary>
    public ModifierEntryDefinition? Definition { get; private set; }

    public void Initialize(ModifierEntryDefinition definition)
    {
        Definition = definition;
        m_icon.SetModifier(definition.Target);
        m_modifierName.Value = UiTextTools.Localize(definition.GetTitleLocaKey());
        ShowValue();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        ShowValue();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        Get<UiButton>()!.SetClickCallback(OnRowClick);
        // Player data counts as well as modifiers, since an alliance limit is looked up with the
        // alliance ID from there.
        UpdateEventType(UiLogicEventType.ModifiersData | UiLogicEventType.PlayerData);
    }

    void ShowValue()
    {
        // An update may come before Initialize has given the row a definition.
        if (Definition == null) return;
        m_value.Initialize(Definition);
        // Lists names without amounts, which the details card shows. With no active source the
        // text is empty.
        m_sources.Value = string.Join(", ", ModifierShare.Of(Definition.Target).Select(share => UiTextTools.GetModifierSourceName(share.Source)));
    }

    /// <summary>The choice is one for all categories, so it belongs to the overview and not to this row's own list.</summary>
    bool OnRowClick(UiButton button)
    {
        m_overview.Choose(this);
        return true;
    }
}
