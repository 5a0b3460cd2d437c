namespace Activities.HappyScales;

/// <param name="ScalePrefab">Builds one below the given object.</param>
public readonly record struct ScaleData(ScaleType ScaleType, Func<Node, AbstractScaleController> ScalePrefab);
