using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Framework.Boxes;

/// News that come with the way to what helps.
public sealed partial class UiMessageBoxManager
{
    /// For whatever the player can ask for, but not have yet.
    /// <param name="screen">A member of `DialogType` or `OverlayType`.</param>
    public void ShowNotOpenYet<T>(T screen) where T : struct, Enum =>
        ShowInfo(UiTextTools.Localize($"base.title.{screen}"), UiTextTools.Localize("base.ui.not_open_yet_description"), localize: false);

    public void ShowMarchLimitReached()
    {
        if (OverlayStack?.Exists(OverlayType.MarchLimitReached) == true) OverlayStack.Push(OverlayType.MarchLimitReached, null);
        else ShowInfo("base.title.MarchLimitReached", "base.setuparmy.body_march_limit_reached");
    }

    /// Without the dialog that the button leads to there is none, only the news.
    void OfferWay(string headline, string message, bool localize, string buttonKey, DialogType target, Action prepare)
    {
        if (DialogManager?.Exists(target) != true)
        {
            ShowInfo(headline, message, localize: localize);
            return;
        }
        Open(headline, message, localize, negative: false, new()
        {
            m_type = MessageBoxType.YesNo,
            m_overrideButtonStyle = true,
            m_optionAButton = ButtonKind.LightBlue,
            m_optionBButton = ButtonKind.DarkBlue,
            m_optionAButtonText = TextOrNone(buttonKey),
            m_optionACallback = _ =>
            {
                prepare();
                return DialogManager.OpenByType(target, closeOthers: true, overrideAddToHistory: false);
            },
        });
    }
}
