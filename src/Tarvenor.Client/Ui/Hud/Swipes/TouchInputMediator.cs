/*
 * Keeps the view's touch switch in step with TouchSwipeEnableSignal: registering turns touch on
 * and subscribes, each signal copies its value to the view, and removal ends the subscription.
 */
using Tarvenor.Frame.Application;

namespace Tarvenor.Ui.Hud.Swipes;

/// <summary>Disables swipes while the game waits for the server.</summary>
public sealed class TouchInputMediator : Mediator
{
    [Inject] public TouchSwipeView View { get; set; }
    [Inject] public TouchSwipeEnableSignal TouchSwipeEnableSignal { get; set; }

    public override void OnRegister()
    {
        View.IsTouchEnabled = true;
        TouchSwipeEnableSignal.AddListener(Enable);
    }

    public override void OnRemove() => TouchSwipeEnableSignal.RemoveListener(Enable);

    void Enable(bool enabled) => View.IsTouchEnabled = enabled;
}
