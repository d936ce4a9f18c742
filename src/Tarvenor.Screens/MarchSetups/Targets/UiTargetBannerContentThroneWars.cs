namespace Tarvenor.Ui.Screens.MarchSetups.Targets;

/// A place of the throne wars. Its texts are always the same.
public sealed class UiTargetBannerContentThroneWars : UiTargetBannerContentBase;
