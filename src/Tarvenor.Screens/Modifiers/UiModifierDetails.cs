/*
 * Fills the details card for the bonus last passed to Show. Show just stores the definition and
 * asks for an update; UpdateContent does the work, and runs again when modifier data changes, so
 * the card stays current without a new click.
 */
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Pictures;
using static Tarvenor.Ui.Screens.Modifiers.ModifierOverviewDefinition;

namespace Tarvenor.Ui.Screens.Modifiers;

/// <summary>What the chosen bonus does, and how much each of its sources adds.</summary>
public sealed class UiModifierDetails : UiServerDrivenView
{
    /// <summary>
    /// Null until a row has been chosen for the first time.
    /// </summary>
    ModifierEntryDefinition? m_definition;

    [Authored] public UiIcon m_icon;
    [Authored] public Text m_name;
    [Authored] public UiModifierEntryValue m_value;
    [Authored] public Text m_description;
    [Authored] public UiList m_sources;
    [Authored] public SceneObject m_noSources;

    public void Show(ModifierEntryDefinition definition)
    {
        m_definition = definition;
        // Asks for the update without delay, so the card follows the click.
        NotifyDirty(delayedUpdate: false);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // An update can arrive before the first choice, and there is nothing to show then.
        if (m_definition == null) return;
        var target = m_definition.Target;
        m_icon.SetModifier(target);
        m_name.Value = UiTextTools.Localize(m_definition.GetTitleLocaKey());
        m_value.Initialize(m_definition);
        m_description.Value = UiTextTools.GetModifierTargetDescription(target);
        // The rows are rebuilt from scratch, since the set of active sources may have changed.
        m_sources.BeginRefill();
        foreach (var share in ModifierShare.Of(target)) m_sources.AddEntry().Get<ModifierSourceRow>()!.ShowSource(target, share.Source, share.Format(target));
        m_sources.EndRefill();
        // Counted after the refill, so the notice shows exactly when no source changes the target.
        m_noSources.SetActive(m_sources.GetEntryCount() == 0);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.ModifiersData);
    }
}
