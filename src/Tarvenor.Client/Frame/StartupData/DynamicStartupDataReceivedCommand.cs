using Tarvenor.Frame.Application;
using Tarvenor.Frame.Logins;
using Tarvenor.Frame.Logouts;
using Tarvenor.Frame.Prefs;
using Tarvenor.Frame.ServerTime;

namespace Tarvenor.Frame.StartupData;

/// Gives each part of the player's state to the model that owns it. The order counts: models read each other meanwhile.
public sealed class DynamicStartupDataReceivedCommand : Command
{
    [Inject] public Resp.DynamicStartupData Data { get; set; }
    [Inject] public ServerTimeModel ServerTimeModel { get; set; }
    [Inject] public StartupDataModel StartupDataModel { get; set; }
    [Inject] public ITvPlayerPrefs TvPlayerPrefs { get; set; }
    [Inject] public ShowLoadingIndicatorSignal ShowLoadingIndicatorSignal { get; set; }
    [Inject] public LogoutPlayerSignal LogoutPlayerSignal { get; set; }
    [Inject] public LoginCompletedSignal LoginCompletedSignal { get; set; }

    public override void Execute()
    {
        if (HasOtherStaticData())
        {
            LogoutPlayerSignal.Dispatch();
            return;
        }
        ServerTimeModel.Init(Data.serverTime);
        ShowLoadingIndicatorSignal.Dispatch(false, IndicatorHandleType.StartupData);
        TvPlayerPrefs.ResetPausedServerTime();
        StartupDataModel.FailedGetDynamicDataAttempts = 0;
        LoginCompletedSignal.Dispatch();
    }

    /// What counts are the definitions in memory: a file that could not be written must not log the player out for ever.
    bool HasOtherStaticData()
    {
        string loaded = StartupDataModel.LoadedHash.Length > 0 ? StartupDataModel.LoadedHash : TvPlayerPrefs.StartupDataHash;
        return Data.staticDataHash.Length > 0 && Data.staticDataHash != loaded;
    }
}
