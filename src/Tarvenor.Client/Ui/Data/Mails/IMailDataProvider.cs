using Tarvenor.Ui.Data.Players;

namespace Tarvenor.Ui.Data.Mails;

/// A mailbox. It is loaded piece by piece: a letter that is not loaded answers 0, an empty text or `Invalid`.
public interface IMailDataProvider
{
    int GetUnreadCount();
    /// On the server.
    int GetCount();
    long GetId(int index);
    UiMailType GetType(long id);
    bool HasBeenRead(long id);
    UiPlayerInfo GetSender(long id);
    string GetSubject(long id);
    string GetButtonText(long id);
    /// On the server's clock.
    long GetTimestamp(long id);
    /// Who wrote it.
    string GetTitle(long id);
    string GetBody(long id);
    string GetButtonLinkUrl(long id);
    /// What is inside has to be asked for.
    bool IsHeaderOnly(long id);
    /// The server sends keys of texts in place of the texts.
    bool NeedsLocalization(long id);
    /// The alliance to which it was sent.
    int GetAllianceId(long id);
    List<string>? GetRecipients(long id);
    int GetRewardTypeCount(long id);
    bool GetReward(long id, int index, out string? category, out string? type, out int amount);
    bool CanClaimRewards(long id);
    /// True if letters of the wanted part of the list have to be asked for; which ones.
    bool CheckNeededUpdateRange(int wantedStartIndex, int wantedCount, out int neededStartIndex, out int neededCount);
    long GetPrevId(long id);
    long GetNextId(long id);
    int GetIndex(long id);
    /// Of the loaded ones.
    void GetAllIds(HashSet<long> ids);
}
