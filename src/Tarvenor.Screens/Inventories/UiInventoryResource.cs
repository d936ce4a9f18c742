/*
 * Compares the stock of one resource with the amount that the inventory requires.
 * `SetResourceType` chooses the resource, and `UpdateContent` then reads both numbers, draws them
 * and stores the verdict in `Fulfilled`. Updates are requested for stock changes and for every
 * second.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Inventories;

/// <summary>A required resource with its stock and the needed amount.</summary>
public sealed class UiInventoryResource : UiListEntry
{
    UiResourceType m_resourceType = UiResourceType.Invalid;

    [Authored] public CostPart m_look;
    [Authored] public Image m_icon;

    /// <summary>
    /// Valid only after an update; a new type or disabling the row resets it to false.
    /// </summary>
    public bool Fulfilled { get; private set; }

    public void SetResourceType(UiResourceType type)
    {
        // Setting the same type again must not clear `Fulfilled`.
        if (type == m_resourceType) return;
        (m_resourceType, Fulfilled) = (type, false);
        NotifyDirty(delayedUpdate: false);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        if (m_resourceType == UiResourceType.Invalid) return;
        long current = (long)Data.CityResourcesDataProvider.GetValue(m_resourceType);
        long required = Data.StateModel.InventoryRequiredResources.GetValueOrDefault(m_resourceType);
        // With 500 required, 500 in stock is enough and 499 is not. A resource missing from the
        // requirements counts as 0 and is never fulfilled.
        Fulfilled = required > 0 && current >= required;
        m_icon.Sprite = Art.Icon(Art.Of(m_resourceType));
        m_look.Label.Value = UiTextTools.GetResourceTypeName(m_resourceType);
        m_look.Row.Mark = Fulfilled ? null : Theme.Negative;
        m_look.Show(UiTextTools.FormatXofY(UiTextTools.FormatResourceValue(current), UiTextTools.FormatResourceValue(required)),
            style: Fulfilled ? null : AmountStyles.Missing);
        base.UpdateContent(updateType);
    }

    /// <summary>The needed amount may be higher when the row is shown again.</summary>
    protected override void OnDisabled()
    {
        Fulfilled = false;
        base.OnDisabled();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.OneSecondUpdate | UiLogicEventType.CityResources);
    }
}
