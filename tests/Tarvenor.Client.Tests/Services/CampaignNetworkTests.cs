/*
 * Takes a campaign through real HTTP, from the content list and its picture to the player's
 * answer. The loopback server plays the backend, choosing its reply by the request target, and the
 * service runs over a NetworkHttp object that the rig has injected. As the traffic is
 * asynchronous, the test steps the rig until the effect of each stage can be seen.
 */
using Tarvenor.Client.Tests.Net;
using Tarvenor.Frame.Locales;
using Tarvenor.Net.Http;
using Tarvenor.Services.Campaigns;

namespace Tarvenor.Client.Tests.Services;

/// <summary>Tests campaigns from a separate web server.</summary>
public sealed class CampaignNetworkTests : IDisposable
{
    readonly NetRig _net = new();
    readonly ICrmService _service = new CoreCrmService();

    public void Dispose() => _net.Dispose();

    [Fact]
    public void Campaign_is_read_with_its_picture_and_the_answer_reaches_the_server()
    {
        var http = new NetworkHttp();
        // Injection comes before Configure, which hands the object to the service for its
        // requests.
        _net.Binder.Inject(http);
        // Besides the complete campaign, the list holds one with nothing but an id and a null.
        // Neither may spoil the first. Unknown targets get a 503.
        _net.Server.Answer = (request, response) => request.Target switch
        {
            var target when target.Contains("/contents?") => LoopbackServer.Send(response, 200, $$"""
                [ { "id": "1", "targetId": "sale", "priority": 2, "displayPoints": ["city"], "imageLocation": "{{_net.Server.Url}}/sale.png", "cta": "shop",
                    "validFrom": "2020-01-01T00:00:00Z", "validTo": "2999-01-01T00:00:00Z" },
                  { "id": "2" }, null ]
                """),
            "/sale.png" => LoopbackServer.Send(response, 200, CampaignServiceTests.s_picture),
            _ => LoopbackServer.Send(response, 503, ""),
        };
        _service.Configure(polling: false, http, Locale.en_US, _net.Server.Url, new() { ["Authorization"] = "tests" });
        _service.GetUpdateFromCrmBackendModule();
        ICrmCampaign? campaign = null;
        // The call returns null until the list has been read, so it doubles as the condition to
        // wait for.
        _net.StepUntil(() => (campaign = _service.GetCampaignForDisplayPoint("city", updateFromBackend: false)) != null);
        Assert.Equal(("sale", "shop"), (campaign!.TargetId, campaign.CallToAction));

        _service.Accepted(campaign, "city", updateFromBackend: false);
        // Accepting returns before the request has arrived, hence the wait for the last target.
        _net.StepUntil(() => _net.Server.Requests.Last().Target.EndsWith("content/accept"));
        var answer = _net.Server.Requests.Last();
        // The header given to Configure must come back with the answer, not only with the first
        // request.
        Assert.Equal(("""{"displayPoint":"city","targetId":"sale"}""", "tests"), (answer.Text, answer.Headers["Authorization"]));
        // An accepted campaign is not offered again.
        Assert.Null(_service.GetCampaignForDisplayPoint("city", updateFromBackend: false));
    }
}
