using System.Reflection;
using Tarvenor.Model.Players;
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Data.Alliances;
using Tarvenor.Ui.Data.Powers;

namespace Tarvenor.Gallery.Samples.Alliances;

// STAND-IN(alliances): fill the alliances' model instead, once a provider reads it.
/// Answers for the alliance provider as if the sample player were in an alliance. All other questions go to the bound provider.
class SampleMembership : DispatchProxy
{
    const int ALLIANCE_ID = 3, ALLIANCE_LEVEL = 4;

    IAllianceDataProvider _bound = null!;
    bool _leads;

    /// <param name="leads">The leader has every permission, a member has none.</param>
    public static void Join(Injection.Binder binder, bool leads)
    {
        var provider = Create<IAllianceDataProvider, SampleMembership>();
        var membership = (SampleMembership)provider;
        membership._bound = binder.Get<IAllianceDataProvider>();
        membership._leads = leads;
        binder.Get<PlayerModel>().PlayerInfo!.alliance = new() { id = ALLIANCE_ID, name = "Reed Brothers" };
        binder.Get<IUiLogicData>().AllianceDataProvider = provider;
        ((DivinePowersDataProvider)binder.Get<IDivinePowersDataProvider>()).AllianceDataProvider = provider;
    }

    protected override object? Invoke(MethodInfo? targetMethod, object?[]? args) => targetMethod!.Name switch
    {
        nameof(IAllianceDataProvider.IsPartOfAlliance) => true,
        nameof(IAllianceDataProvider.GetAllianceId) => ALLIANCE_ID,
        nameof(IAllianceDataProvider.GetAllianceLevel) => ALLIANCE_LEVEL,
        nameof(IAllianceDataProvider.HasPermission) => _leads,
        _ => targetMethod.Invoke(_bound, args),
    };
}
