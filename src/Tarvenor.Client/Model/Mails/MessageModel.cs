/*
 * Tells the shared message list how a mail and its header belong together, so that a listed header
 * can stand as a mail before its content is loaded.
 */
namespace Tarvenor.Model.Mails;

/// <summary>The player's mails.</summary>
public sealed class MessageModel
    : AbstractMessageModelBase<Resp.Message, MessageModelUpdateSignal, MessageModelUnreadIncreasedSignal, Shr.MessageHeader>
{
    protected override Resp.Message CreateMessage(Shr.MessageHeader header) => new() { header = header };
    protected override void SetHeader(Resp.Message message, Shr.MessageHeader header) => message.header = header;
    /// <summary>
    /// A mail without a header gets the id of a fresh header instead of failing.
    /// </summary>
    protected override long GetMessageId(Resp.Message message) => GetHeaderId(message.header ?? new());
    protected override long GetHeaderId(Shr.MessageHeader header) => header.id;
}
