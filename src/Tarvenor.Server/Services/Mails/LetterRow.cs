using Tarvenor.Server.Services.Inboxes;

namespace Tarvenor.Server.Services.Mails;

/// <summary>A mail: an encoded `shared.MessageHeader`, and an encoded `response.Message` without header.</summary>
public abstract class LetterRow : InboxRow
{
    /// <summary>True until the rewards have been claimed.</summary>
    public bool IsClaimable { get; set; }
}
