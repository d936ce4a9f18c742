/*
 * Tests that a job keeps its result when sending the news of it fails. A listener that throws
 * joins the chat, then a request to a locked alliance is accepted by a later job.
 */
using Tarvenor.Server.Core.Doors;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Chats;
using Tarvenor.Server.Tests.Services;

namespace Tarvenor.Server.Tests.Core;

public sealed class JobTests : CityTest
{
    [Fact]
    public async Task A_job_is_done_even_if_nobody_can_be_told_of_it()
    {
        // This exception reaches the caller directly. The listener stays in the room, so the job's
        // message fails too and is the single logged failure.
        await Assert.ThrowsAsync<IOException>(() => Server.Step(push => Server.Get<ChatRoom>().Enter(new BrokenLine(), push)));
        int alliance = await Server.Run(_ => Server.Get<AllianceBook>().All.First(each => each.IsLocked).Id);
        await Player.Ask<Shr.InviteRequest>("alliance/membership/request_invite", new Req.Alliance { id = alliance });
        Clock.Advance(60);
        Assert.Equal(alliance, (await State()).playerInfo!.alliance!.id);
        Assert.IsType<IOException>(Assert.Single(Failures));
        Failures.Clear();
    }

    sealed class BrokenLine : IChatListener
    {
        public long Player => 2;
        public void Send(StompFrame frame) => throw new IOException();
    }
}
