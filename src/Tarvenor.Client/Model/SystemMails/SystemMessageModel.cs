/*
 * Fits the shared message list of the base class to system mails by telling it how to build a
 * message from a header and where to find the id.
 */
namespace Tarvenor.Model.SystemMails;

/// <summary>The mails that the game itself has sent to the player.</summary>
public sealed class SystemMessageModel
    : AbstractMessageModelBase<Resp.Message, SystemMessageModelUpdateSignal, SystemMessageModelUnreadIncreasedSignal, Shr.MessageHeader>
{
    protected override Resp.Message CreateMessage(Shr.MessageHeader header) => new() { header = header };
    protected override void SetHeader(Resp.Message message, Shr.MessageHeader header) => message.header = header;
    /// <summary>
    /// A message without a header gets the id of an empty header and does not fail.
    /// </summary>
    protected override long GetMessageId(Resp.Message message) => GetHeaderId(message.header ?? new());
    protected override long GetHeaderId(Shr.MessageHeader header) => header.id;
}
