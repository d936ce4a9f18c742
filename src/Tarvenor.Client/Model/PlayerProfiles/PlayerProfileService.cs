using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.Model.PlayerProfiles;

// STAND-IN(alliances): the commands that ask for a profile by id or name and open its dialog.
/// Hears of profiles.
public sealed class PlayerProfileService : TvService, IPlayerProfileService
{
    static readonly Type[] s_associatedResponses = [typeof(Resp.PlayerProfile)];

    [Inject] public PlayerProfileReceivedSignal PlayerProfileReceivedSignal { get; set; }

    public override string ServiceName => "player/profile";
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        if (response is Resp.PlayerProfile profile) PlayerProfileReceivedSignal.Dispatch(profile);
    }
}
