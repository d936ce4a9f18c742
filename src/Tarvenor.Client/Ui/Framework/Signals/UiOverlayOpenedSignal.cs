using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Framework.Signals;

/// <summary>An overlay opened, and with what.</summary>
public sealed class UiOverlayOpenedSignal : Signal<OverlayType, IDialogContext?>;
