/*
 * Keeps the time left for the offers and the current ceremony up to date, once a second and
 * whenever ceremony, city or modifier data change. The refresh button asks for confirmation if
 * offers are still open, then leaves a request in the state model and opens the overlay for using
 * an item.
 */
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Ceremonies;

/// <summary>The sanctuary's panel: the ceremony under way, when the offers expire, and the button that replaces them.</summary>
public sealed class UiSanctuary : UiServerDrivenView
{
    const string RESHUFFLE_ITEM = "ITEM_SPECIAL_RESHUFFLECEREMONIES";

    [Authored] public UiCeremonyProgress m_progress;
    [Authored] public UiButton m_btRefresh;
    [Authored] public Text m_expireTime;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var ceremonies = Data.CeremoniesDataProvider;
        long seconds = ceremonies.GetExpirationTime() - Data.ServerTimeDataProvider.CurrentTime;
        m_expireTime.Value = UiTextTools.FormatRemainingTime(seconds, twoParts: true);
        // A running ceremony goes before a claimable one. With -1 running and 7 claimable, 7 is
        // shown; if both are negative, the progress view hides itself.
        m_progress.Show(ceremonies.GetCeremonyInProgress() is >= 0 and var running ? running : ceremonies.GetCeremonyClaimable());
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_btRefresh.SetClickCallback(OnBtRefresh);
        UpdateEventType(UiLogicEventType.OneSecondUpdate | UiLogicEventType.CeremonyData | UiLogicEventType.PlayerCity | UiLogicEventType.ModifiersData);
    }

    static bool OnBtRefresh(UiButton button)
    {
        // With no open offer there is nothing to lose, so the question is skipped.
        if (Data.CeremoniesDataProvider.GetOpenCount() == 0) return AskForItem();
        MessageBox?.ShowDialog("base.ceremonies.confirm_refresh_headline", "base.ceremonies.confirm_refresh_message", _ => AskForItem(), null, negative: false);
        return true;
    }

    static bool AskForItem()
    {
        // Must be set before the push, which itself passes null and no details of the item.
        Data.StateModel.UseItemContext = new()
        {
            itemId = RESHUFFLE_ITEM,
            locaKeyHeadline = "base.ceremonies.usereshuffe_headline",
            locaKeyHint = "base.ceremonies.usereshuffle_hint",
            requiredAmount = 1,
            confirmationSound = GameSounds.Clip(GameSound.Reshuffle),
        };
        OverlayStack?.Push(OverlayType.UseItem, null);
        return true;
    }
}
