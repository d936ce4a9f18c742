/*
 * Turns a resource's balance and the state of its storage into one sign and colour. SetResource
 * marks the view dirty, and UpdateContent reads both values afresh, also on the events requested
 * on the first frame.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.Prices;

/// <summary>Shows whether the city's stock of a resource grows, stays, shrinks or is full.</summary>
public sealed class UiUpkeepIndicator : UiServerDrivenView
{
    UiResourceType m_resource;

    [Authored] public Image m_target;

    public void SetResource(UiResourceType resource)
    {
        m_resource = resource;
        NotifyDirty();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // A negative balance outranks a full storage: −5 gives Down even when full, while 0 or 20
        // gives Pause when full, and otherwise Steady or Up.
        var (sign, color) = Choose((int)Data.CityResourcesDataProvider.GetUpkeep(m_resource), Data.CityResourcesDataProvider.IsStorageFull(m_resource));
        (m_target.Sprite, m_target.Color) = (Art.Of(sign), color);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.OneSecondUpdate | UiLogicEventType.CityResources);
    }

    /// <param name="balance">The change per hour.</param>
    static (Sign Sign, Color Color) Choose(int balance, bool isFull) => balance switch
    {
        < 0 => (Sign.Down, Theme.Negative),
        _ when isFull => (Sign.Pause, Theme.Warning),
        0 => (Sign.Steady, Theme.Sand300),
        _ => (Sign.Up, Theme.Positive),
    };
}
