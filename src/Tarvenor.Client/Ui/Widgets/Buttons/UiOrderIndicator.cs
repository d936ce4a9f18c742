/*
 * Keeps `ButtonPart.Busy` equal to `IsPending`, which is worked out from `Key` and the order
 * sender. `UpdateLook` runs when the key changes, when the sender reports a change, and on
 * enabling, since changes are not heard while disabled.
 */
using Tarvenor.Frame.Orders;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.Buttons;

/// <summary>Shows the button on the same object as busy while an order is pending. `UiButton.SetOrder` adds it.</summary>
public sealed class UiOrderIndicator : UiView
{
    [Inject] public OrderSender Orders { get; set; }

    public OrderKey? Key
    {
        get;
        set
        {
            field = value;
            UpdateLook();
        }
    }

    /// <summary>
    /// `PostConstructCompleted` is tested first because `Key` may be set before `Orders` is
    /// injected.
    /// </summary>
    public bool IsPending => PostConstructCompleted && Key is { } key && Orders.IsPending(key);

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Orders.Changed += UpdateLook;
        UpdateLook();
    }

    protected override void OnDisabled()
    {
        Orders.Changed -= UpdateLook;
        base.OnDisabled();
    }

    void UpdateLook()
    {
        if (Get<ButtonPart>() is { } look && look.Busy != IsPending) look.Busy = IsPending;
    }
}
