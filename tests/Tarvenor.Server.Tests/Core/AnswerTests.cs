using System.Net;
using Tarvenor.Server.Core.Storage;
using Tarvenor.Server.Services.Cities;

namespace Tarvenor.Server.Tests.Core;

/// <summary>Tests the format of responses and pushes. With another format, a client loses data, logs out or waits forever.</summary>
public sealed class AnswerTests : ServerTest
{
    public override async ValueTask InitializeAsync()
    {
        await base.InitializeAsync();
        await Player.Enter();
    }

    /// <summary>Clients discard a response without content, except for some lists. A response without a type is an acknowledgement.</summary>
    [Theory]
    [InlineData("payment/product_list", "PaymentProductList", true)]
    [InlineData("core/api/crm/contents", "CrmContentList", false)]
    [InlineData("systemmails/count", "SystemMailCount", true)]
    [InlineData("load/hash", "CurrentStartupHash", true)]
    [InlineData("nobody/knows_this", null, false)]
    [InlineData("buildings/unheard_of", null, false)]
    public async Task Named_answers_are_never_empty(string address, string? type, bool hasContent)
    {
        await Player.Ask(address);
        var answer = Player.LastAnswer;
        Assert.Equal(HttpStatusCode.OK, answer.StatusCode);
        Assert.Equal(type, answer.Headers.TryGetValues("X-PROTOBUF-MESSAGE", out var names) ? names.Single().Split('.')[^1] : null);
        Assert.Equal(hasContent, answer.Content.Headers.ContentLength > 0);
        Assert.Empty(answer.Content.Headers.ContentEncoding);
    }

    [Fact]
    public async Task A_mistake_of_the_server_is_an_honest_refusal_and_changes_nothing()
    {
        await Change(world => ((ITable)world.Table<CityRow>()).Forget());       // changed in memory only, until a failed step reloads the world
        var error = await Player.Ask<Resp.GameError>("load/current");
        Assert.Equal((1, 1), (error.errorGroup, error.errorCode));
        Assert.Equal((1, 1), Codes(await Player.Ask<Resp.GameError>("city/activateshield")));       // fails after the energy has been charged
        Assert.Equal(100, Amount(await State(), "ENERGY"));
        Assert.Equal(2, Failures.Count);
        Failures.Clear();
    }

    /// <summary>The changes of a step arrive together and are counted from 1.</summary>
    [Fact]
    public async Task Pushes_are_counted_and_kept_together()
    {
        for (int i = 1; i <= 2; i++)
        {
            await Player.Ask("buildings/move", new Req.Building { slotId = 25, newSlotId = 28 });
            var (head, body) = await Player.Hear();
            Assert.Contains($"\nmessage-counter:{i}\n", head, StringComparison.Ordinal);
            Assert.Contains($"\ncontent-length:{body.Length}", head, StringComparison.Ordinal);
            Assert.Equal(2, WireMessage.Read<Resp.NotificationList>(body).notification.Count);
        }
    }

    /// <summary>Without this field, a client would discard the whole list, even if the message has no content.</summary>
    [Fact]
    public async Task Pushed_messages_without_content_have_their_place()
    {
        await Player.Ask("items/discounts");
        Clock.Advance(6 * 3600);
        Resp.Notification? refresh = null;
        while (refresh == null)
            refresh = WireMessage.Read<Resp.NotificationList>((await Player.Hear()).Body).notification.Find(n =>
                n.type.EndsWith("ItemDiscountListRefresh", StringComparison.Ordinal));
        Assert.Empty(refresh.data!);
    }

    static (int, int) Codes(Resp.GameError error) => (error.errorGroup, error.errorCode);
}
