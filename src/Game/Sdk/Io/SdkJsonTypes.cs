using System.Text.Json.Serialization;
using Subscription.Auth.AWS_Cognito.Responses;
using Subscription.Database.DataStructures;
using Wumbles.Ads;
using Wumbles.Analytics;
using Wumbles.DevTools;
using Wumbles.Parents;

namespace Wumbles.Sdk;

/// <summary>
/// All that is written to JSON or read from it. The compiler makes the code for each, as a copy of the game that is
/// compiled to machine code can't make any while it runs.
/// </summary>
[JsonSerializable(typeof(AppConfigData))]
[JsonSerializable(typeof(BaseResponse))]
[JsonSerializable(typeof(ConversionModel))]
[JsonSerializable(typeof(DeleteUserData))]
[JsonSerializable(typeof(GetSnapshotsResponse))]
[JsonSerializable(typeof(InstallRefererData))]
[JsonSerializable(typeof(IntegrationTestDataRoot))]
[JsonSerializable(typeof(List<InstallTrackerData>))]
[JsonSerializable(typeof(List<LocalAccount>))]
[JsonSerializable(typeof(List<VibrationEffect.VibrationPoint>))]
[JsonSerializable(typeof(LogConfig))]
[JsonSerializable(typeof(MenuDrivenProgressDataSet))]
[JsonSerializable(typeof(NobiBeaconConfig))]
[JsonSerializable(typeof(NobiToolsAsyncData))]
[JsonSerializable(typeof(NobiToolsEventData))]
[JsonSerializable(typeof(ProfileDataWrapper))]
[JsonSerializable(typeof(Response<bool>))]
[JsonSerializable(typeof(Response<GetUserDataResponse>))]
[JsonSerializable(typeof(Response<Subscription.Auth.AWS_Cognito.Responses.LoginResponse>))]
[JsonSerializable(typeof(Response<SignUpResponse>))]
[JsonSerializable(typeof(SavedDataParserPairs))]
[JsonSerializable(typeof(SdkSettings))]
[JsonSerializable(typeof(SilentSignInData))]
[JsonSerializable(typeof(DevTools.LoginResponse), TypeInfoPropertyName = "SnapshotLoginResponse")]
[JsonSerializable(typeof(UploadResponse))]
[JsonSerializable(typeof(UserData))]
[JsonSerializable(typeof(ValueKeys.Keys))]
internal sealed partial class SdkJsonTypes : JsonSerializerContext;
