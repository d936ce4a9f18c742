/*
 * Checks the mailbox model, which knows how many mails exist but holds only some of them, each at
 * a position in the list. Fill sets the counts and loads a first page with ids from 100 upwards;
 * after that the tests push counts, pages and contents, or delete mails. Positions that are not
 * loaded answer with id -1, and CheckNeededUpdateRange tells which of them have to be requested.
 * The later tests check when positions may be kept and when they must be forgotten.
 */
using Tarvenor.Model.Mails;
using Tarvenor.Model.SystemMails;
using Tarvenor.Net;
using Tarvenor.Ui.Data.Mails;

namespace Tarvenor.Client.Tests.Model;

public sealed class MessageModelTests : IDisposable
{
    readonly FeatureRig _rig = new();

    MessageModel Model => _rig.Get<MessageModel>();
    IMailDataProvider Mails => _rig.Get<IMailDataProvider>();

    public void Dispose() => _rig.Dispose();

    /// <summary>
    /// The answer is one range from the first to the last missing position, so it can include held
    /// mails: for 0 to 7, positions 3 to 6 are requested although 4 and 5 are there. A negative
    /// start is raised to 0 while the count stays 10, and the end is limited by the total, so start
    /// 10 with count 30 asks for 10 mails.
    /// </summary>
    [Theory]                                            // the model contains the mails 0 to 9 of 20, except 3 and 6
    [InlineData(0, 5, true, 3, 1)]
    [InlineData(0, 8, true, 3, 4)]
    [InlineData(0, 6, true, 3, 1)]                      // 6 is directly after the visible range
    [InlineData(-5, 10, true, 3, 4)]
    [InlineData(7, 3, false, 10, -1)]
    [InlineData(5, 10, true, 6, 9)]
    [InlineData(10, 30, true, 10, 10)]
    [InlineData(25, 5, false, 10, -1)]
    [InlineData(0, 0, false, 10, -1)]
    public void Only_missing_mails_of_the_window_are_requested(int start, int count, bool isNeeded, int neededStart, int neededCount)
    {
        Fill(10, total: 20);
        // Without moving the others, the removal leaves a hole at this position instead of closing
        // the gap.
        Model.RemoveMessage(3, moveOthers: false);
        Model.RemoveMessage(6, moveOthers: false);
        Assert.Equal(isNeeded, Mails.CheckNeededUpdateRange(start, count, out int first, out int needed));
        if (isNeeded) Assert.Equal((neededStart, neededCount), (first, needed));
    }

    [Fact]
    public void New_mails_move_the_held_ones_down()
    {
        Fill(3, total: 10);
        _rig.Note<MessageModelUnreadIncreasedSignal>();
        // The total grows from 10 to 12, so the held mails move down by two and positions 0 and 1
        // become unknown.
        _rig.Push<IMessageService>(new Resp.MessageCount { countUnread = 2, countRead = 10 });
        // One of the mails was read: the total is still 12, so nothing moves, and the falling
        // unread count raises no signal.
        _rig.Push<IMessageService>(new Resp.MessageCount { countUnread = 1, countRead = 11 });
        Assert.Equal((12, 1, -1, 100, 2), (Mails.GetCount(), Mails.GetUnreadCount(), Mails.GetId(1), Mails.GetId(2), Mails.GetIndex(100)));
        // A neighbour that exists but is not loaded gives -1 too, so -1 does not mean the end of
        // the list.
        Assert.Equal((-1, 101, -1), (Mails.GetPrevId(100), Mails.GetNextId(100), Mails.GetNextId(102)));
        Assert.Equal(["MessageModelUnreadIncreased"], _rig.Journal);
    }

    [Fact]
    public void A_page_that_contradicts_the_list_replaces_it_and_keeps_what_is_open()
    {
        Fill(5, total: 20);
        _rig.Push<IMessageService>(new Resp.Message { header = new() { id = 101 }, body = "Open" });
        // Position 2 held mail 102, and now the server puts 103 there. The old positions can no
        // longer be right, so all but those of the new page are dropped.
        Model.Add([new() { id = 103 }, new() { id = 104 }], offset: 2);
        Assert.Equal([-1, -1, 103, 104, -1], Enumerable.Range(0, 5).Select(Mails.GetId));
        // Mail 101 has lost its position, but its body can still be read by id.
        Assert.Equal((-1, "Open"), (Mails.GetIndex(101), Mails.GetBody(101)));
        // The page brings only a header for 101, which must not wipe the body that was already
        // loaded.
        Model.Add([new() { id = 100 }, new() { id = 101 }], offset: 0);
        Assert.Equal((1, "Open"), (Mails.GetIndex(101), Mails.GetBody(101)));
    }

    [Fact]
    public void Counts_and_pages_out_of_bounds_make_no_endless_list()
    {
        // The sum of these two counts would overflow. It is capped at one million.
        Model.SetUnreadCount(int.MaxValue, long.MaxValue);
        Assert.Equal(1_000_000, Mails.GetCount());
        // A negative unread count is taken as 0, which leaves a total of 3. The two pages below
        // lie outside the list and are ignored.
        Model.SetUnreadCount(-4, 3);
        Model.Add([new() { id = 5 }], offset: 2_000_000_000);
        Model.Add([new() { id = 5 }], offset: -1);
        Assert.Equal((3, 0, -1), (Mails.GetCount(), Mails.GetUnreadCount(), Mails.GetIndex(5)));
    }

    [Theory]
    [InlineData(AnswerFailureKind.GameError, false, 101)]
    [InlineData(AnswerFailureKind.GameError, true, -1)]         // the list has changed in the meantime
    [InlineData(AnswerFailureKind.TimedOut, false, -1)]         // the server may have deleted the mails nevertheless
    public void A_deletion_that_failed_is_taken_back_or_loaded_again(AnswerFailureKind kind, bool hasChanged, long second)
    {
        Fill(3, total: 3);
        // The removal takes effect at once, and the returned action is called with the failure.
        // Mail 101 comes back only if the server refused and the list has not changed since;
        // otherwise positions are forgotten.
        var undo = Model.RemoveForNow(() => Model.RemoveMessages([101]));
        Assert.Equal(102, Mails.GetId(1));
        if (hasChanged) Model.SetUnreadCount(1, 3);
        undo(new(kind));
        Assert.Equal(second, Mails.GetId(1));
        // Where nothing could be restored, the list has to report that it needs loading.
        Assert.Equal(second < 0, Mails.CheckNeededUpdateRange(0, 3, out _, out _));
    }

    /// <summary>Their positions are unknown, as after a lost connection.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Deleted_mails_are_gone_also_if_they_are_not_listed(bool deletesAll)
    {
        Fill(3, total: 3);
        // This forgets the positions but not the mails themselves, so the deletion has to work by
        // id.
        Model.StartOver();
        if (deletesAll) Model.RemoveAllMessagesExcept([102]);
        else Model.RemoveMessages([100, 101]);
        Assert.Equal([102], new long[] { 100, 101, 102 }.Where(id => Model.GetMessage(id) != null));
    }

    [Fact]
    public void The_content_of_a_system_mail_goes_to_its_own_box()
    {
        Fill(1, total: 1);
        _rig.Get<SystemMessageModel>().SetUnreadCount(1, 0);
        // Both boxes now hold a mail with id 100, so the id alone cannot decide where the content
        // belongs. The message type does.
        _rig.Push<ISystemMessageService>(new Resp.SystemMailHeaderList { headers = { new() { id = 100 } } });
        _rig.Push<IMessageService>(new Resp.Message { header = new() { id = 100, type = Shr.MessageType.SYSTEM_MAIL }, body = "For all" });
        _rig.Push<IMessageService>(new Resp.Message { header = new() { id = 7 }, body = "Not in the list" });
        Assert.Equal(("", "For all"), (Mails.GetBody(100), _rig.Get<ISystemMessagesDataProvider>().GetBody(100)));
        // Content for an unlisted mail gives it no position.
        Assert.Equal(-1, Mails.GetIndex(7));
    }

    void Fill(int held, int total)
    {
        Model.SetUnreadCount(0, total);
        Model.Add([.. Enumerable.Range(100, held).Select(id => new Shr.MessageHeader { id = id })], 0);
    }
}
