using Tarvenor.Ui.Data.Players;

namespace Tarvenor.Ui.Data.Mails;

/// <summary>A mailbox. It is loaded piece by piece: a letter that is not loaded answers 0, an empty text or `Invalid`.</summary>
public interface IMailDataProvider
{
    int GetUnreadCount();
    /// <summary>On the server.</summary>
    int GetCount();
    long GetId(int index);
    UiMailType GetType(long id);
    bool HasBeenRead(long id);
    UiPlayerInfo GetSender(long id);
    string GetSubject(long id);
    string GetButtonText(long id);
    /// <summary>On the server's clock.</summary>
    long GetTimestamp(long id);
    /// <summary>Who wrote it.</summary>
    string GetTitle(long id);
    string GetBody(long id);
    string GetButtonLinkUrl(long id);
    /// <summary>What is inside has to be asked for.</summary>
    bool IsHeaderOnly(long id);
    /// <summary>The server sends keys of texts in place of the texts.</summary>
    bool NeedsLocalization(long id);
    /// <summary>The alliance to which it was sent.</summary>
    int GetAllianceId(long id);
    List<string>? GetRecipients(long id);
    int GetRewardTypeCount(long id);
    bool GetReward(long id, int index, out string? category, out string? type, out int amount);
    bool CanClaimRewards(long id);
    /// <summary>True if letters of the wanted part of the list have to be asked for; which ones.</summary>
    bool CheckNeededUpdateRange(int wantedStartIndex, int wantedCount, out int neededStartIndex, out int neededCount);
    long GetPrevId(long id);
    long GetNextId(long id);
    int GetIndex(long id);
    /// <summary>Of the loaded ones.</summary>
    void GetAllIds(HashSet<long> ids);
}
