using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Screens.Thrones;

/// <summary>The title that an overlay is about.</summary>
/// <param name="PlayerInfo">Who bears it, if anybody does.</param>
public sealed record UiTitleInfoData(Resp.PlayerTitleData Title, string TitleEffectInfo, Shr.PlayerInfo? PlayerInfo) : IDialogContext;
