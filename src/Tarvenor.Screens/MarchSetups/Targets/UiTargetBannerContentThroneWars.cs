namespace Tarvenor.Ui.Screens.MarchSetups.Targets;

/// <summary>A place of the throne wars. Its texts are always the same.</summary>
public sealed class UiTargetBannerContentThroneWars : UiTargetBannerContentBase;
