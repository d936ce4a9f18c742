using Tarvenor.Frame.Application;
using Tarvenor.Frame.Locales;
using Tarvenor.Rules;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Frame.Services;

/// <summary>Which refusals of the game server the player sees, and in what words.</summary>
static class GameErrorTexts
{
    /// <summary>These come up in ordinary play, for example when two players act at once.</summary>
    static readonly (int Group, int Code)[] s_hidden =
    [
        ((int)GameErrorGroup.RALLY, RefusalCode.RALLY_ALREADY_JOINED),
        ((int)GameErrorGroup.RALLY, 803),
        ((int)GameErrorGroup.ILLEGAL_ACTION_REQUEST, 15),
        ((int)GameErrorGroup.ILLEGAL_ACTION_REQUEST, 24),
        ((int)GameErrorGroup.ILLEGAL_ACTION_REQUEST, 101),
        ((int)GameErrorGroup.ILLEGAL_ACTION_REQUEST, 200),
    ];

    /// <summary>An error of the server's program bears −1 twice. It helps no player, unless the game cannot go on.</summary>
    public static bool IsShown(Resp.GameError error, bool isFatal) =>
        (isFatal || error is not { errorGroup: -1, errorCode: -1 }) && !s_hidden.Contains((error.errorGroup, error.errorCode));

    public static GameErrorSignalData For(Resp.GameError error, bool isFatal)
    {
        var (headline, text) = For(error.errorCode, error.errorGroup);
        return new(headline, text, Localize: false, isFatal, "", GameErrorCallbackType.None);
    }

    public static (string Headline, string Text) For(int code, int group)
    {
        string headline = UiTextTools.GetServerErrorHeadlineKey(code, group), text = UiTextTools.GetServerErrorTextKey(code, group);
        return (UiTextTools.Localize(LocalizationManager.KeyExists(headline) ? headline : "base.errors.headline"),
            UiTextTools.DoesServerErrorLocaExist(code, group) ? UiTextTools.Localize(text) : GeneralText(code, group));
    }

    /// <summary>The two numbers help whoever the player asks.</summary>
    static string GeneralText(int code, int group) =>
        $"{UiTextTools.Localize("base.errors.error")} {group}-{code}\n{UiTextTools.Localize("base.errors.general_message")}";
}
