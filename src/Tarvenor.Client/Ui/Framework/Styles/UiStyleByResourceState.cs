/*
 * Chooses a style for a resource amount on each content update and hands it to the target skin.
 * Affordability is asked anew every time, whereas boosts are looked up on certain update types and
 * remembered in two flags. The first frame registers the update types that the view needs.
 */
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Framework.Styles;

/// <summary>Styles an amount of a resource: as missing if the open screens need more than the player has, else by whether it is boosted.</summary>
public sealed class UiStyleByResourceState : UiServerDrivenView
{
    const UiLogicEventType BOOST_UPDATE_TYPES = UiLogicEventType.WasDirty | UiLogicEventType.GuardianData | UiLogicEventType.ModifiersData;

    /// <summary>
    /// Results of the last boost lookup. Updates without a boost type, such as the one-second
    /// update, choose the style from these.
    /// </summary>
    bool m_displayAsBoostedByCityGuardian, m_displayAsBoostedTemporal;

    [Authored] public UiResourceType m_resourceType;
    /// <summary>The modifier target whose boosts are shown; by default the resource's production.</summary>
    [Authored] public UiModifierTarget m_modifierTarget;
    [Authored] public UiSkin m_target;
    [Authored] public UiStyle m_styleAffordable = AmountStyles.Plain, m_styleNotAffordable = AmountStyles.Missing;
    /// <summary>Boosts are only looked up if these styles are set.</summary>
    [Authored] public UiStyle? m_styleBoostedCityGuardian, m_styleBoostedTemporal;

    bool ShowsBoosts => m_styleBoostedCityGuardian != null || m_styleBoostedTemporal != null;

    public void SetResourceType(UiResourceType resourceType)
    {
        if (resourceType == m_resourceType) return;
        m_resourceType = resourceType;
        NotifyDirty();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (ShowsBoosts && (updateType & BOOST_UPDATE_TYPES) != 0) UpdateBoosts();
        // The skin ignores a style that it already holds, so frequent updates do not apply it
        // again.
        m_target.SetStyle(GetStyle());
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // Boost updates are requested only if a boosted style is set by now; setting one later
        // does not add them.
        UpdateEventType(UiLogicEventType.OneSecondUpdate | UiLogicEventType.CityResources
            | UiLogicEventType.RequiredResourceChanged | (ShowsBoosts ? BOOST_UPDATE_TYPES : 0));
    }

    /// <summary>
    /// A missing resource outranks any boost, and the guardian boost outranks the temporal one. If
    /// both boosts are active but only the temporal style is set, that one is used.
    /// </summary>
    UiStyle GetStyle() =>
        !Data.StateModel.IsAffordable(m_resourceType) ? m_styleNotAffordable
        : (m_displayAsBoostedByCityGuardian ? m_styleBoostedCityGuardian : null)
            ?? (m_displayAsBoostedTemporal ? m_styleBoostedTemporal : null) ?? m_styleAffordable;

    void UpdateBoosts()
    {
        var modifiers = Data.ModifierDataProvider;
        // `Invalid` means that no target was chosen: the lookup then goes by resource type instead
        // of modifier target.
        bool isProduction = m_modifierTarget == UiModifierTarget.Invalid;
        m_displayAsBoostedByCityGuardian = isProduction
            ? modifiers.IsResourceBoostedByGuardiansCityBoost(m_resourceType)
            : modifiers.IsBoostedByGuardiansCityBoost(m_modifierTarget);
        m_displayAsBoostedTemporal = isProduction ? modifiers.IsResourceBoostedTemporal(m_resourceType) : modifiers.HasAnyTemporalModifiers(m_modifierTarget);
    }
}
