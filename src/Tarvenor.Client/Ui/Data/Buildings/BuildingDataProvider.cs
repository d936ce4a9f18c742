using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Buildings;
using Tarvenor.Ui.Framework.Converters;

namespace Tarvenor.Ui.Data.Buildings;

/// Reads buildings and their definitions.
public sealed class BuildingDataProvider : IBuildingDataProvider
{
    [Inject] public BuildingsModel Buildings { get; set; }
    [Inject] public StartupDataModel StartupData { get; set; }

    public bool IsLocked(UiBuildingType type) => StartupData.IsBuildingLocked(UiEnumHelper.Convert(type), Buildings.GetPalaceLevel());
}
