/*
 * Draws the player's Google link in one of three states and sends the orders that make or remove
 * it. A click on connect leads to the provider's sign-in, then to the server through Connect, and
 * only an accepted answer reaches SaveAccountData. If the server says that the sign-in belongs to
 * another account, a message box decides between logging out to load that account, sending the
 * order again with force, and undoing the sign-in. TvPlayerPrefs holds the state between these
 * steps: saving writes it and marks the view dirty, and UpdateContent reads it back.
 */
using Tarvenor.Frame.Accounts;
using Tarvenor.Frame.Application;
using Tarvenor.Frame.Logouts;
using Tarvenor.Frame.Orders;
using Tarvenor.Frame.Prefs;
using Tarvenor.Frame.Services;
using Tarvenor.Net;
using Tarvenor.Rules;
using Tarvenor.Services.SignOns;
using Tarvenor.Services.Trackers;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using static Tarvenor.Services.SignOns.SingleSignOnManager;

namespace Tarvenor.Ui.Screens.Preferences;

/// <summary>Links the player's account to a sign-in of another provider, and removes the link. A player who signs in again gets the account back.</summary>
public sealed class UiLinkedAccount : UiServerDrivenView
{
    const int ERROR_CODE_SOCIAL_ACCOUNT_ALREADY_CONNECTED_TO_OTHER_ACCOUNT = RefusalCode.LINKED_ELSEWHERE;
    const string WARNINGS_HEADLINE = "base.errors.warning", LOAD = "base.options.load", OVERWRITE = "base.options.overwrite",
        ACCOUNT = "base.options.google_account_";
    const Shr.SocialNetwork NETWORK = Shr.SocialNetwork.SocialNetwork_GOOGLE_PLAY;

    /// <summary>
    /// Connecting and disconnecting are both sent under this one key.
    /// </summary>
    static readonly OrderKey s_order = new("linked account");

    [Authored] public UiButton m_btConnect, m_btDisconnect;
    /// <summary>Shown if no provider is available.</summary>
    [Authored] public SceneObject m_noSignIn;
    [Authored] public SceneObject m_stateLoggedIn, m_stateLoggedOut;
    [Authored] public Text m_mail;

    [Inject] public IAccountService AccountService { get; set; }
    [Inject] public OrderSender Orders { get; set; }
    [Inject] public ITvPlayerPrefs TvPlayerPrefs { get; set; }
    [Inject] public LogoutPlayerSignal DoLogout { get; set; }
    [Inject] public ShowLoadingIndicatorSignal ShowLoadingIndicatorSignal { get; set; }

    /// <summary>
    /// Read anew at each use and possibly null. UpdateContent then counts sign-in as unavailable, a
    /// click on connect returns false, and signing out clears only the stored data.
    /// </summary>
    static SingleSignOnManager? SignOn => SingleSignOnManager.Instance;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // A stored link takes precedence over availability, so a linked player can still
        // disconnect when canConnect is false. With isConnected false and canConnect false, only
        // m_noSignIn is active; with canConnect true, it is the logged-out state and the connect
        // button.
        bool isConnected = TvPlayerPrefs.IsAccountConnectedToGoogle, canConnect = SignOn?.IsAvailable == true;
        m_stateLoggedIn.SetActive(isConnected);
        m_btDisconnect.SceneObject.SetActive(isConnected);
        m_stateLoggedOut.SetActive(!isConnected && canConnect);
        m_btConnect.SceneObject.SetActive(!isConnected && canConnect);
        m_noSignIn.SetActive(!isConnected && !canConnect);
        m_mail.Value = TvPlayerPrefs.GoogleAccountEmail;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_btConnect.SetClickCallback(_ => OnBtSocialConnect());
        m_btDisconnect.SetClickCallback(_ => OnBtnSocialDisconnect());
    }

    bool OnBtSocialConnect()
    {
        // Leaves before the indicator is shown, because no callback would follow to hide it.
        if (SignOn is not { } signOn) return false;
        ShowIndicator(true);
        // The indicator stays on across the provider's sign-in. Connect takes it over on success,
        // and SignOnFailed hides it otherwise.
        signOn.ConnectAndSignIn(user => Connect(user, force: false), SignOnFailed);
        return true;
    }

    void SignOnFailed(SingleSignOnErrorCode error)
    {
        ResetSSOAccountData();
        ShowIndicator(false);
        // The text is put together from a localized sentence and the error number, so it is no
        // longer a key. That is why both parts are localized here and the box is told not to do
        // it.
        if (error == SingleSignOnErrorCode.Cancelled) LuminaAnswers.LogGoogleSignInFailed((int)error);
        else MessageBox?.ShowInfo(UiTextTools.Localize(WARNINGS_HEADLINE), $"{UiTextTools.Localize(ACCOUNT + "sign_in_failed")}\n'{(int)error}'",
            localize: false);
    }

    /// <summary>Stores the sign-in after the server has accepted it.</summary>
    /// <param name="force">Removes the sign-in from another account if necessary.</param>
    void Connect(SignInUserData account, bool force)
    {
        // Needed for the overwrite path, which comes here from the message box after the first
        // refusal has hidden the indicator. On the first attempt it is already on.
        ShowIndicator(true);
        bool isSent = Orders.Send(s_order, AccountService, () => AccountService.SocialConnect(Data.PlayerDataProvider.GetId(), account.Id, NETWORK, force),
            () =>
        {
            ShowIndicator(false);
            // Stored only now, so a refused order leaves the preferences as they were until the
            // player has answered the message box.
            SaveAccountData(account);
        }, failure =>
        {
            ShowIndicator(false);
            OnConnectFailed(account, failure);
        });
        // An order that was not sent is cleaned up here instead of in the callbacks.
        if (!isSent) ShowIndicator(false);
    }

    void OnConnectFailed(SignInUserData account, AnswerFailure failure)
    {
        // A failure without an error object compares null with the code, which counts as
        // different, so it goes to ShowRefusal and not to the choice of accounts.
        if (failure.Error?.errorCode != ERROR_CODE_SOCIAL_ACCOUNT_ALREADY_CONNECTED_TO_OTHER_ACCOUNT)
            ShowRefusal(failure, "could_not_connect_to_player_account");
        else if (Data.FeatureFlagDataProvider.IsSocialIdOverwriteSupported())
            MessageBox?.ShowTwoOptionsWithCancelDialog(WARNINGS_HEADLINE, ACCOUNT + "already_connected_to_other_account_load_or_overwrite", LOAD, OVERWRITE,
                _ => OnConfirmConnectToOtherAccount(account), _ => OnOverwriteConnectionToOtherAccount(account), _ => OnCancelConnectToOtherAccount());
        else
            MessageBox?.ShowDialog(WARNINGS_HEADLINE, ACCOUNT + "already_connected_to_other_account",
                _ => OnConfirmConnectToOtherAccount(account), _ => OnCancelConnectToOtherAccount(), negative: false);
    }

    /// <summary>Logs out, because the next login opens the account that the sign-in belongs to.</summary>
    bool OnConfirmConnectToOtherAccount(SignInUserData account)
    {
        // Must come before the logout, so that the sign-in is already stored when the logout's
        // listeners run.
        SaveAccountData(account);
        DoLogout.Dispatch();
        return true;
    }

    bool OnOverwriteConnectionToOtherAccount(SignInUserData account)
    {
        // Runs the whole order again with the same sign-in, so a new refusal also ends in
        // OnConnectFailed.
        Connect(account, force: true);
        return true;
    }

    bool OnCancelConnectToOtherAccount()
    {
        // The provider has already signed the player in although the server refused the link, so
        // that sign-in is undone too.
        GoogleSignOut();
        return true;
    }

    bool OnBtnSocialDisconnect()
    {
        // Taken before the order is sent, so that the order keeps naming this id even if the
        // preferences change; GoogleSignOut clears them after success.
        string id = TvPlayerPrefs.GoogleAccountId;
        ShowIndicator(true);
        bool isSent = Orders.Send(s_order, AccountService, () => AccountService.SocialDisconnect(Data.PlayerDataProvider.GetId(), id, NETWORK), () =>
        {
            ShowIndicator(false);
            GoogleSignOut();
        }, failure =>
        {
            ShowIndicator(false);
            ShowRefusal(failure, "could_not_disconnect_from_player_account");
        });
        if (!isSent) ShowIndicator(false);
        return isSent;
    }

    /// <summary>Shows only errors about accounts. The player has already been told of all others, and of a lost answer.</summary>
    static void ShowRefusal(AnswerFailure failure, string text)
    {
        if (failure.MayBeDone || failure.Kind == AnswerFailureKind.LoggedOut) return;
        // A failure that carries no error object passes this test and is shown.
        if (failure.Error is { } error && error.errorGroup != (int)GameErrorGroup.ACCOUNT) return;
        MessageBox?.ShowInfo(WARNINGS_HEADLINE, ACCOUNT + text);
    }

    void GoogleSignOut()
    {
        // Comes first and does not depend on the provider, so the stored data is cleared even when
        // SignOn is null.
        ResetSSOAccountData();
        SignOn?.SignOutAndDisconnect();
    }

    /// <summary>
    /// Clearing takes the same way as storing, so it is also saved and also marks the view dirty.
    /// </summary>
    void ResetSSOAccountData() => SaveAccountData(new("", "", ""));

    void SaveAccountData(SignInUserData account)
    {
        (TvPlayerPrefs.GoogleAccountId, TvPlayerPrefs.GoogleAccountDisplayName, TvPlayerPrefs.GoogleAccountEmail) = (account.Id, account.Name, account.Mail);
        TvPlayerPrefs.Save();
        NotifyDirty();
    }

    void ShowIndicator(bool shown) => ShowLoadingIndicatorSignal.Dispatch(shown, IndicatorHandleType.SocialNetworkSignIn);
}
