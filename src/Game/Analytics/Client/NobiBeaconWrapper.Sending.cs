/*
 * Turns a tracked event into a pooled record, keeps it in cachedEvents while it has to wait, and
 * posts waiting records together. TryTrackEvent leads either to Cache or to SendEvent, which
 * checks and populates the new record and sends it along with those waiting. SendMultipleEvents
 * takes the whole list away, GeneratePostParam writes it as one JSON body, and CheckEventResult
 * gives each record back to the pool or puts it in the list again. PopulateEvent reads the
 * configuration, so config must be set before it is called.
 */
namespace Wumbles.Analytics;

/// <summary>How an event becomes a record and reaches the service, alone or with those that had to wait.</summary>
public sealed partial class NobiBeaconWrapper
{
    private const string UserParameters = """{"m":"n"}""";

    // Without an answer from the service a long day would pile up events.
    private const int MostCachedEvents = 1000;

    private readonly ObjectPool<NobiBeaconEvent> eventObjectsPool = new(static () => new(), onRelease: static item => item.Dispose(), maxCount: OBJECT_POOL_MAX_SIZE);
    /// <summary>
    /// Replaced by a new list at each sending, so a reference to it must not be held across one.
    /// </summary>
    private List<NobiBeaconEvent> cachedEvents = [];

    /// <summary>Every event comes through here.</summary>
    /// <param name="mandatory">Must survive a restart until it is sent.</param>
    /// <param name="addToCacheOnly">Let it wait for others.</param>
    /// <param name="session">The run that it tells of, if not this one.</param>
    public void TryTrackEvent(string eventName, Dictionary<string, string?>? json, EventType eventType, Action<SendResult>? callback = null,
        bool trimmed = false, bool mandatory = false, bool addToCacheOnly = false, int? session = null)
    {
        if (!UsageReports.AreMade)
            return;
        var item = eventObjectsPool.Get();
        item.eventName = eventName;
        item.eventType = eventType;
        // The time of the event, not of its sending; PopulateEvent makes the timestamp from it
        // later.
        item.realtimeSinceStartup = RealtimeSinceStartup;
        item.earlierSession = session;
        item.isTrimmed = trimmed;
        item.mandatoryEvent = mandatory;
        item.SetEventParameters(json);
        if (callback != null)
            item.SendResultAction += callback;
        if (initialized && !addToCacheOnly)
            SendEvent(item);
        else
            Cache(item);
    }

    /// <returns>A record with all but its own content, or nothing while the client isn't ready.</returns>
    public NobiBeaconEvent? GetEmptyEvent()
    {
        if (!initialized)
            return null;
        var item = eventObjectsPool.Get();
        item.realtimeSinceStartup = RealtimeSinceStartup;
        PopulateEvent(item);
        return item;
    }

    public void TrySendCachedEvents()
    {
        // Backwards, so that RemoveAt doesn't shift the entries still to be checked.
        for (var i = cachedEvents.Count - 1; i >= 0; i--)
        {
            if (CanSendEvent(cachedEvents[i]))
                PopulateEvent(cachedEvents[i]);
            else
                cachedEvents.RemoveAt(i);
        }
        Logger.LogInfo($"NobiBeaconWrapper::TrySendCachedEvents() - sending {cachedEvents.Count} events");
        SendMultipleEvents();
    }

    private void Cache(NobiBeaconEvent item)
    {
        // Makes room by giving up the oldest entry that isn't mandatory; if all are, FindIndex
        // gives -1 and the first of all goes.
        if (cachedEvents.Count >= MostCachedEvents)
            cachedEvents.RemoveAt(Math.Max(0, cachedEvents.FindIndex(static old => !old.mandatoryEvent)));
        cachedEvents.Add(item);
    }

    private void DropCachedEvents()
    {
        foreach (var item in cachedEvents)
            eventObjectsPool.Release(item);
        cachedEvents.Clear();
    }

    private void PopulateEvent(NobiBeaconEvent item)
    {
        item.SetInstallSourceData(installSource);
        item.installTimeStamp = installTimestamp;
        item.appID = AppConfig.app_id;
        item.appVersionCode = appVersion;
        // A first open belongs to session 1 whatever is saved; otherwise the session handed to
        // TryTrackEvent goes before the current one.
        item.sessionNumber = item.eventName == DefaultEvents.FirstOpen ? 1 : item.earlierSession ?? SavedData.session_num;
        item.country = config!.country;
        item.platform = config.platformId;
        item.majorVersion = NobiBeaconPackageVersions.GetMajorVersion();
        item.minorVersion = NobiBeaconPackageVersions.GetMinorVersion();
        item.userID = userID;
        item.abTestId = abTestId;
        item.abTestVariantId = abTestVariantId;
        item.deviceID = deviceId;
        // The service's time plus the client's clock. With a configuration time of 1000000, an
        // event 2.5 s after it gets 1002500, and one made 3 s before it, which holds -3, gets
        // 997000.
        item.timeStamp = config.timestamp + (long)(item.realtimeSinceStartup * 1000.0);
        item.deviceType = DeviceInfo.GetDeviceType();
        item.userParameters = UserParameters;
    }

    private void SendEvent(NobiBeaconEvent item)
    {
        if (!CanSendEvent(item))
        {
            // Only after CanSendEvent, which tells the listeners of a refusal; releasing removes
            // them.
            eventObjectsPool.Release(item);
            return;
        }
        PopulateEvent(item);
        Logger.LogInfo($"NobiBeaconWrapper::SendEvent(NobiBeaconEvent) - {item.eventName}, {(cachedEvents.Count == 0 ? "event sent." : "sending event with cached events.")}");
        Cache(item);
        SendMultipleEvents();
    }

    private void SendMultipleEvents()
    {
        if (cachedEvents.Count == 0)
            return;
        // The list is swapped before the request, so events tracked meanwhile and those put back
        // after a failure go into the new one and don't change the batch while it is walked
        // through.
        var batch = cachedEvents;
        cachedEvents = [];
        // The last ones added stay: of 130 records the first 30 are left out.
        if (batch.Count > CACHE_ELEMENTS_LIMIT)
            batch.RemoveRange(0, batch.Count - CACHE_ELEMENTS_LIMIT);
        RequestAsync(GeneratePostParam(batch), successful =>
        {
            foreach (var item in batch)
                CheckEventResult(item, successful);
        });
    }

    private string GeneratePostParam(List<NobiBeaconEvent> events)
    {
        // Two events give {"records": [{"value":{...}},{"value":{...}}]}, with value_schema in
        // front if the configuration has one.
        stringBuilder.Clear().Append('{');
        if (config!.value_schema.Length > 0)
            stringBuilder.Append("\"value_schema\": \"").Append(config.value_schema).Append("\",");
        stringBuilder.Append("\"records\": [");
        for (var i = 0; i < events.Count; i++)
        {
            stringBuilder.Append(i == 0 ? "" : ",").Append("{\"value\":")
                .Append(events[i].mandatoryEvent ? EventCache.TryGetCachedEvent(events[i]) : events[i].ToJson()).Append('}');
        }
        return stringBuilder.Append("]}").ToString();
    }

    private void RequestAsync(string postParams, Action<bool> callback)
    {
        Logger.LogRequest($"NobiBeaconWrapper::RequestAsync(String)\n{postParams}");
        transport.Post(endpointUri!, postParams, (successful, text) =>
        {
            Logger.LogInfo($"NobiBeaconWrapper::RequestAsync(String) Response:\n{text}");
            callback(successful);
        });
    }

    private void CheckEventResult(NobiBeaconEvent item, bool successful)
    {
        item.InvokeResultAction(successful ? SendResult.Success : SendResult.FailedServerError);
        // Kept for another try only if the configuration wants it and reports are still made, as
        // they may have been switched off during the request. The record keeps its time and goes
        // out with a later sending.
        if (!successful && config!.sessionEventCachingEnabled && UsageReports.AreMade)
        {
            item.RemoveEvents(); // they were told
            Cache(item);
        }
        else
        {
            eventObjectsPool.Release(item);
        }
    }
}
