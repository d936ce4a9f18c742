namespace Tarvenor.Ui.Framework;

/// Views, dialogs and what they share.
public sealed class UiBindings : IComponentMapping;
