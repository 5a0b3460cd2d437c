namespace Subscription.Auth.AWS_Cognito.Responses;

/// <summary>What the service answers for the user pool behind it.</summary>
public sealed class Response<T>
{
    public int status { get; set; }

    /// <summary>The pool's own answer, as JSON.</summary>
    public string payload { get; set; } = "";

    /// <summary>One of the <see cref="ErrorCodes"/>.</summary>
    public string error { get; set; } = "";

    public bool Successfull => status is >= 200 and <= 399;

    /// <summary>The payload, read; for a bool, whether it worked.</summary>
    public T? Data { get; internal set; }
}

public sealed class LoginResponse
{
    public AuthenticationResult? AuthenticationResult { get; set; }

    /// <summary>The pool wants more than a password. Then there is no result.</summary>
    public string ChallengeName { get; set; } = "";

    public Dictionary<string, string> ChallengeParameters { get; set; } = [];

    public string Session { get; set; } = "";

    [System.Text.Json.Serialization.JsonIgnore]
    public string? AccessToken => AuthenticationResult?.AccessToken;
}

public sealed class AuthenticationResult
{
    public string AccessToken { get; set; } = "";
    public string IdToken { get; set; } = "";
    public string RefreshToken { get; set; } = "";
    public string TokenType { get; set; } = "";
    public int ExpiresIn { get; set; }
    public NewDeviceMetadata? NewDeviceMetadata { get; set; }
}

public sealed class NewDeviceMetadata
{
    public string DeviceGroupKey { get; set; } = "";
    public string DeviceKey { get; set; } = "";
}

public sealed class ForgotPasswordResponse
{
    public CodeDeliveryDetails? CodeDeliveryDetails { get; set; }
}

public sealed class ResendConfirmationCodeResponse
{
    public CodeDeliveryDetails? CodeDeliveryDetails { get; set; }
}

public sealed class SignUpResponse
{
    public CodeDeliveryDetails? CodeDeliveryDetails { get; set; }

    /// <summary>The account can be used at once; no letter follows.</summary>
    public bool UserConfirmed { get; set; }

    public string UserSub { get; set; } = "";
}

public sealed class CodeDeliveryDetails
{
    public string AttributeName { get; set; } = "";
    public string DeliveryMedium { get; set; } = "";
    public string Destination { get; set; } = "";
}

public sealed class GetUserDataResponse
{
    public List<MFAOptionType> MFAOptions { get; set; } = [];
    public string PreferredMfaSetting { get; set; } = "";
    public List<AttributeType> UserAttributes { get; set; } = [];
    public List<string> UserMFASettingList { get; set; } = [];
    public string Username { get; set; } = "";
}

public sealed class MFAOptionType
{
    public string AttributeName { get; set; } = "";
    public string DeliveryMedium { get; set; } = "";
}

public sealed class AttributeType
{
    public string Name { get; set; } = "";
    public string Value { get; set; } = "";
}
