using Tarvenor.Frame;
using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.Ui.Hud.AllianceBuildings;

/// <summary>Binds what the buttons of the alliance buildings do.</summary>
public sealed class AllianceBuildingHudBindings : IFeatureBindings
{
    public void MapCommands(CommandBinder commands) => commands.Bind<AllianceBuildingPlaceSignal, AllianceBuildingsPlaceCommand>();
}
