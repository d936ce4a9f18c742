using Tarvenor.Frame.ServerTime;
using Tarvenor.Frame.StartupData;
using Tarvenor.Ui.Data.Cities;
using Tarvenor.Ui.Data.Flags;
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Data.Times;
using Tarvenor.Ui.Framework.States;

namespace Tarvenor.Ui.Data;

/// Everything that screens may ask. Lists in the answers are valid until the next question: copy what you keep.
public interface IUiLogicData
{
    StartupDataModel StartupDataModel { get; set; }
    ServerTimeModel ServerTimeModel { get; set; }
    IServerTimeDataProvider ServerTimeDataProvider { get; set; }
    ICityResourcesDataProvider CityResourcesDataProvider { get; set; }
    IPlayerDataProvider PlayerDataProvider { get; set; }
    IFeatureFlagDataProvider FeatureFlagDataProvider { get; set; }
    UiStateModel StateModel { get; set; }
}
