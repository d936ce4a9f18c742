using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// <summary>Finds the state in which a building is shown: that of the first condition which holds.</summary>
public sealed partial class AllianceBuildingUiStateChooser(Binder injectionBinder)
{
    readonly List<StateConditionData> m_stateTypeConditions = [];
    readonly List<StateConditionData> m_stateInfoConditions = [];

    /// <summary>For types that are not placed yet.</summary>
    public void AddStateTypeCondition<T>(AllianceBuildingUiState state) where T : IAllianceBuildingUiStateCondition, new() =>
        m_stateTypeConditions.Add(new(state, Make<T>()));

    /// <summary>For buildings on the map.</summary>
    public void AddStateInfoCondition<T>(AllianceBuildingUiState state) where T : IAllianceBuildingUiStateCondition, new() =>
        m_stateInfoConditions.Add(new(state, Make<T>()));

    public AllianceBuildingUiState GetState(AllianceBuildingFullData building)
    {
        var conditions = building.HasBuildingInstance ? m_stateInfoConditions : m_stateTypeConditions;
        return conditions.Find(each => each.Condition.IsValid(building))?.State ?? AllianceBuildingUiState.Unknown;
    }

    T Make<T>() where T : new()
    {
        var condition = new T();
        injectionBinder.Inject(condition);
        return condition;
    }
}
